import type { MansionPassages } from "../../src/contract/mansions.ts";

/**
 * What the book says of each mansion, told in our own simple Latin with its Chinese: first the
 * mansion and its uses (I.4), then its image (IV.9). Number 1 stands first.
 */
export const PASSAGES: readonly MansionPassages[] = [
  {
    i4Latin:
      "Prima mansio est Alnath et patet ab initio Arietis ad eiusdem signi gradus XII, minuta LI, secunda XXVI. Arabes ibi duas stellas in cornibus Arietis vident, quae anni orbem quasi ianuam aperiunt. Homines hac mansione iter tutum ingredi, pecora in pascua ducere, arbores serere solebant. Qui proficiscitur, prima luce sarcinas recenset et limen placide transit.",
    i4Zh: "第一宿名为 Alnath，范围是白羊座 0°00′00″ 至 12°51′26″。阿拉伯人在这里看见白羊角上的两颗星，它们像门一样打开一年的圆环。人们惯于在这一宿平安启程、把牲畜领到草场、栽种树木。出门的人天一亮就清点行李，从容地跨过门槛。",
    iv9Latin:
      "Dominus huius mansionis Geriz vocatur. Liber virum stantem describit, capillis circumligatis, qui hastam dextra tenet; figura in anulo ferreo fit et cera nigra signatur, styrace liquido adhibito. Verba irae, quae liber addit, hic praetermittimus. Nobis satis est virum pingere qui hastam deponit et viam sibi patere videt. Hasta humi iacens viam non impedit.",
    iv9Zh:
      "本宿之主名叫 Geriz。书中描写一个站着的人，头发束起，右手持矛；图像做在铁环上，用黑蜡封住，并用液体安息香。书里还附有发怒的话，这里略过。对我们来说，画一个放下长矛、看见道路在面前展开的人就够了。躺在地上的矛，不会挡路。",
  },
  {
    i4Latin:
      "Secunda mansio, Albotain nomine, ab Arietis gradibus XII, minutis LI, secundis XXVI ad eiusdem signi gradus XXV, minuta XLII, secunda LI porrigitur. Tres stellae tenues ventrem Arietis significant; inter cornua et Vergilias facile praetereuntur. Hoc tempore homines puteos fodiebant, rivos ducebant, res absconditas quaerebant et triticum serebant. Quod sub terra latet, patienter aperitur.",
    i4Zh: "第二宿名叫 Albotain，自白羊座 12°51′26″ 至 25°42′51″。三颗暗淡的星标出白羊的腹部，夹在羊角与昴星团之间，很容易被看漏。这时人们挖井、引水、寻找藏起来的东西，也播种小麦。埋在地下的，要耐心地打开。",
    iv9Latin:
      "Enedil dominus est. Rex coronatus ex cera alba et masticha fingitur, cum suavi odore ligni aloes, ut ira placetur. Liber deinde figuram nuntiat, sed pagina editionis eam non praebet; nos nullam supplemus. Regem ita cogita: corona manet, vultus lenis est, manus apertae in genibus quiescunt.",
    iv9Zh:
      "Enedil 是本宿之主。用白蜡和乳香脂塑一位戴冠的国王，配上沉香的柔和气味，为的是平息怒气。书中接着预告一幅图形，校勘本那一页却没有印出，我们也不补画。不妨这样想那位国王：王冠还在，神情温和，双手摊开，静静放在膝上。",
  },
  {
    i4Latin:
      "Tertia mansio est Azoraya; has stellas Latini Vergilias vocant; spatium tenet ab Arietis gradibus XXV, minutis XLII, secundis LI ad Tauri gradus VIII, minuta XXXIV, secunda XVII. Sex nudis oculis apparent, septima acrioribus. Earum ortu nautae olim mare repetebant. Huic mansioni tribuuntur navigatio tuta, opera quae igne fiunt, merces, pecus domi auctum et concordia coniugum.",
    i4Zh: "第三宿是 Azoraya，拉丁人称这些星为 Vergiliae，也就是昴星团；它占据白羊座 25°42′51″ 至金牛座 8°34′17″。肉眼看得见六颗，眼力好的人看得见第七颗。古时它们升起，水手便重新出海。归给这一宿的有平安航行、用火的手艺、货物、家畜增多与夫妻和睦。",
    iv9Latin:
      "Mulier bene vestita in sella sedet et dextram manum supra caput tollit: hanc imaginem liber in anulo argenteo formae quadratae poni vult. Gestus est quasi solem arcentis. Dominus mansionis Annuncia vocatur; odores sunt moschus, camphora, masticha. Petitio ad bona acquirenda pertinet. Figura quam liber promittit in editione deest.",
    iv9Zh:
      "一位衣着端整的女子坐在椅上，右手举过头顶：书中要人把这个形象放在戒面方正的银戒上。那手势像在遮挡阳光。本宿之主名叫 Annuncia；香料是麝香、樟脑和乳香脂。所求的是得到美好的事物。书中许诺的那幅图形，校勘本里是缺的。",
  },
  {
    i4Latin:
      "Quarta mansio ab Aldebaran, oculo Tauri rubro, nomen habet. Arabes hanc stellam “sequentem” dicunt, quia post Vergilias oritur. Mansio a Tauri gradibus VIII, minutis XXXIV, secundis XVII ad eiusdem signi gradus XXI, minuta XXV, secunda XLIII patet. Ei convenit domum veterem reficere, fossam ducere, semina terrae mandare, vestem novam induere. Qui aedificat, fundamentum ante parietes inspicit.",
    i4Zh: "第四宿得名于 Aldebaran，金牛的红眼睛。阿拉伯人叫它“跟随者”，因为它在昴星团之后升起。本宿从金牛座 8°34′17″ 至 21°25′43″。适合修缮老屋、开沟、把种子交给土地、穿上新衣。盖房子的人先看地基，再看墙。",
    iv9Latin:
      "Eques serpentem dextra tenens in cera rubra fingitur; myrrha rubra et styrax adduntur; Assarez dominus nominatur. Liber hac imagine discordiam quaerit: id consilium relinquimus. Eques tamen aliquid docet, nam serpentem neque premit neque iactat, sed tenet, donec equus quiescat.",
    iv9Zh:
      "骑马的人右手握着一条蛇，用红蜡塑成；再加上红没药与安息香；本宿之主称为 Assarez。书中想用这个形象求不和，这个用意我们弃而不取。骑者倒有一点可学：他不攥紧那条蛇，也不把它甩开，只是握着，直到马安静下来。",
  },
  {
    i4Latin:
      "Quinta mansio, Almices, tribus parvis stellis in capite Orionis notatur et a Tauri gradibus XXI, minutis XXV, secundis XLIII ad Geminorum gradus IV, minuta XVII, secunda IX durat. Pueri hoc tempore litteras et artes discere incipiebant. Probantur etiam iter prosperum, domus firma, aditus ad maiores natu. Quod hodie paulatim discitur, diu manet.",
    i4Zh: "第五宿 Almices 由猎户头部的三颗小星标出，自金牛座 21°25′43″ 至双子座 4°17′09″。从前的孩子在这个时候开始学识字、学手艺。顺利的旅程、坚固的房屋、拜访年长的人，也都被看作合宜。今天一点一点学会的，会留得很久。",
    iv9Latin:
      "Caput viri sine corpore in argento exprimitur; dominus est Cabil; santalum suavem odorem dat. Liber sigillum secum ferri vult, cum quis ad magistratus accedit, et noctu sub capite poni, ut somnia videantur. Somnia notare licet, pro oraculis habere non licet: mane scribe quod meministi. Quod obscurum est, obscurum maneat.",
    iv9Zh:
      "银上刻一个没有身体的男子头像；本宿之主是 Cabil；檀香带来柔和的气味。书中要人在拜见官长时把这枚印带在身上，夜里放在头下，好看见梦。梦可以记下来，却不该当成神谕：早晨写下你记得的就好。不明白的，就让它不明白。",
  },
  {
    i4Latin:
      "Sexta mansio Athaya dicitur; a Geminorum gradibus IV, minutis XVII, secundis IX ad eiusdem signi gradus XVII, minuta VIII, secunda XXXIV extenditur. Duae stellae ad pedes Geminorum iuxta viam lacteam quasi comites ambulant. Ideo amicitia, societas negotii, reconciliatio et iter commune huic mansioni adscribuntur. Qui cum altero ambulat, gradum suum temperat.",
    i4Zh: "第六宿叫作 Athaya，从双子座 4°17′09″ 伸展到 17°08′34″。双子脚边的两颗星挨着银河，像旅伴一样同行。所以友谊、合伙的生意、重归于好以及结伴的旅途，都归在这一宿名下。与人同行的人，会调整自己的步子。",
    iv9Latin:
      "Duae imagines ex cera alba sese amplectuntur et panno serico albo involvuntur; odores sunt lignum aloes et ambra; dominus Nedeyrahe appellatur. Liber amorem duorum petit. Nemo tamen cera ad amorem adducitur: amplexus hic gratiam tantum significat, quae libere datur et libere accipitur. Sericum molle est, vinculum non est.",
    iv9Zh:
      "两个白蜡小像彼此拥抱，裹在白色丝绸里；香料是沉香与龙涎香；本宿之主称为 Nedeyrahe。书中所求的是两人相爱。可是没有人会因为一块蜡而去爱：这里的拥抱只表示一份情意，自由地给出，也自由地收下。丝绸柔软，并不是绳索。",
  },
  {
    i4Latin:
      "Septima mansio, Aldirah, “bracchium” significat: Castor et Pollux in bracchio Leonis, ut Arabes caelum pingebant, lucent. A Geminorum gradibus XVII, minutis VIII, secundis XXXIV ad finem eiusdem signi pertinet. Mercatores merces mittebant, viatores flumina transibant, amici convivia parabant; culices quoque ex domo arcebant. Manus porrecta ante verba salutat.",
    i4Zh: "第七宿 Aldirah 意为“前臂”：在阿拉伯人所画的天空里，北河二与北河三亮在狮子的前臂上。它从双子座 17°08′34″ 直到 30°00′00″。商人发货，旅人渡河，朋友备下宴席，人们也把蚊虫挡在屋外。伸出的手，比话语先问好。",
    iv9Latin:
      "Vir vestitus manus ad caelum tendit, sicut qui precatur; imago in sigillo argenteo caelatur. Siely dominus est, et quaelibet bene olentia adhibentur. Petuntur bona quibus vitae opus est. Liber petentem sigillum portare et puro vestitu incedere iubet: mundus habitus animum quoque colligit. Deinde manus ad opus redeunt.",
    iv9Zh:
      "一个穿戴整齐的人向天伸出双手，像在祈祷；形象刻在银印上。本宿之主是 Siely，凡是好闻的香料都可以用。所求的是生活需要的好东西。书中让祈求的人带着这枚印，衣着洁净地行走：整洁的穿着也能收拢心神。然后，双手回去做事。",
  },
  {
    i4Latin:
      "Octava mansio, Annathra, ab initio Cancri ad eiusdem signi gradus XII, minuta LI, secunda XXVI iacet. Inter duos Asellos nubecula stellarum apparet, quam Latini Praesepe vocant; Arabes nares Leonis ibi videbant. Mansio amicitiis, vehiculis, viae sociis, vestibus novis convenit. Mures e granario eo tempore pellebantur. Nubecula clarior fit, si paulum ad latus spectas.",
    i4Zh: "第八宿 Annathra 位于巨蟹座 0°00′00″ 至 12°51′26″。两颗“小驴”星之间现出一小片星云，拉丁人称它 Praesepe，食槽；阿拉伯人在那里看见狮子的鼻孔。这一宿适合交友、乘车、结伴与添置新衣，人们也在这时把老鼠赶出谷仓。略偏一点看，那片星云会更亮。",
    iv9Latin:
      "Aquila quae faciem hominis habet in stanno fit; Annediex dominus vocatur; sulphur liber nominat, quod nos vitamus. Imago olim ad victoriam in proelio pertinebat. Nunc aquila tantum altum prospectum significat: qui supra rem suam ascendit, partem a toto discernit et minus festinat.",
    iv9Zh:
      "一只长着人脸的鹰做在锡上；本宿之主名叫 Annediex；书中提到硫磺，我们避开不用。这个形象从前与战场上的胜利有关。现在，鹰只表示高处的视野：一个人升到自己的事情上方，就能分清局部与整体，也少一些匆忙。",
  },
  {
    i4Latin:
      "Nona mansio Atarf est, id est “obtutus”; duae stellae parvae oculos Leonis tenent. A Cancri gradibus XII, minutis LI, secundis XXVI ad eiusdem signi gradus XXV, minuta XLII, secunda LI numeratur. Viatores hac mansione domi manere malebant. Fores firmabant, seras faciebant, frumentum alio transferebant, lectos velis tegebant. Oculus qui multum vidit aliquando claudendus est.",
    i4Zh: "第九宿是 Atarf，意思是“注视”，两颗小星占着狮子的双眼。它从巨蟹座 12°51′26″ 数到 25°42′51″。旅人在这一宿宁愿留在家里：加固门扇，打制门锁，把粮食搬到别处，给床挂上帐子。看了太多东西的眼睛，有时该合一合。",
    iv9Latin:
      "Vir oculos manibus tegit: haec figura in plumbo facta est, cum resina pinus. Raubel dominus nominatur. Quod liber aliis hac imagine minatur, hic locum non habet. Gestum solum servamus; manus enim oculis impositae caliginem mollem faciunt, in qua animus paulisper feriatur. Deinde lux paulatim admittitur.",
    iv9Zh:
      "一个人用双手遮住眼睛：这个形象原本做在铅上，配松脂。本宿之主称为 Raubel。书中借它威吓旁人的部分，这里不收。我们只留下这个手势：双手覆在眼上，遮出一片柔软的暗处，让心歇一会儿。然后，再一点点把光放进来。",
  },
  {
    i4Latin:
      "Decima mansio, Algebha, frontem Leonis occupat, ubi Regulus cum tribus aliis stellis falcis partem format. A Cancri gradibus XXV, minutis XLII, secundis LI ad Leonis gradus VIII, minuta XXXIV, secunda XVII eminet. Coniuges concordes, aedificia firmata, socii qui auxilium mutuum ferunt huic mansioni conveniunt. Leo magnus est, quia fortitudinem suam non semper ostendit.",
    i4Zh: "第十宿 Algebha 占据狮子的前额，轩辕十四与另外三颗星在那里组成镰刀的一段。它高踞巨蟹座 25°42′51″ 至狮子座 8°34′17″。和睦的夫妻、加固过的建筑、彼此扶助的同伴，都与这一宿相合。狮子之所以伟大，在于它并不总是展示力量。",
    iv9Latin:
      "Caput leonis in auro exprimitur, ambra odorem praebet, Aredafir dominus est. Liber de morbis et de partu multa promittit, quae medicis relinquenda sunt. Caput ipsum mansuetum pingi potest, oculis semiclausis, ut qui animum suum confirmat, non ut qui alios terret. Nam fortis esse potest etiam qui tacet.",
    iv9Zh:
      "金上刻出狮子的头，龙涎香带来气味，本宿之主是 Aredafir。关于疾病与生育，书中许诺很多，那些事应当交给医生。狮头不妨画得温顺，眼睛半闭，像一个在坚定自己心意的人，而不像要吓唬别人。不出声的人，也可以是勇敢的。",
  },
  {
    i4Latin:
      "Undecima mansio Azobra iubam Leonis significat, duabus stellis in dorso eius positis. A Leonis gradibus VIII, minutis XXXIV, secundis XVII ad eiusdem signi gradus XXI, minuta XXV, secunda XLIII currit. Serere, merces vendere, iter facere, domum durabilem struere, societatem augere licet; liber captivorum quoque liberationem nominat. Iuba vento movetur, leo stat.",
    i4Zh: "第十一宿 Azobra 指狮子的鬃毛，两颗星落在它的背上。它行经狮子座 8°34′17″ 至 21°25′43″。适合播种、售货、赶路、建造耐久的房屋、扩大合伙；书中还提到被囚的人重获自由。鬃毛随风而动，狮子站着不动。",
    iv9Latin:
      "Vir leone vehitur: sinistra aurem leonis tenet, dextram ante se protendit. Lamina aurea et crocus adhibentur; Necol dominus vocatur. Qui hanc imaginem ferebat, timeri cupiebat. Melius est intellegere quo vehatur: leo est vis propria, auris eius leniter tangitur, non trahitur.",
    iv9Zh:
      "一个人骑在狮子上：左手扶着狮子的耳朵，右手伸向前方。用的是金片与番红花；本宿之主名叫 Necol。从前佩带它的人想让别人敬畏。不如先明白自己骑着什么：狮子是自身的力量，它的耳朵要轻轻触碰，而不是拉扯。",
  },
  {
    i4Latin:
      "Duodecima mansio, Acarfa, una stella notatur, quae in cauda Leonis splendet. Nomen “mutationem” significat: ea oriente calor decedit, ea occidente frigus. A Leonis gradibus XXI, minutis XXV, secundis XLIII ad Virginis gradus IV, minuta XVII, secunda IX pertingit. Frumenta crescunt, herbae vigent, opifices officium placide suscipiunt, agricolae instrumenta ad novum tempus parant.",
    i4Zh: "第十二宿 Acarfa 由一颗星标出，它在狮子尾端发亮。名字的意思是“转变”：它升起，暑热离去；它落下，寒冷离去。它的位置是狮子座 21°25′43″ 至处女座 4°17′09″。谷物生长，草木繁茂，工匠安心接下活计，农人为新的时节备好农具。",
    iv9Latin:
      "Draco et vir inter se adversi in plumbo nigro formantur; Abdizu dominus est. Materias quas liber cremari vult omittimus, item votum quo amici separantur. Pugnam in spatium mutamus: draco ad laevam, vir ad dextram recedit, et inter utrumque via lata manet. Draco non vincitur, vir non fugit; uterque respirat.",
    iv9Zh:
      "龙与人面对面，做在黑铅上；本宿之主是 Abdizu。书中要焚烧的材料我们略去，让朋友分离的愿望也略去。我们把争斗改成距离：龙退向左边，人退向右边，两者之间留出一条宽路。龙没有被打败，人也没有逃走；双方都喘一口气。",
  },
  {
    i4Latin:
      "Tertia decima mansio est Alahue. Quinque stellae Virginis lineam flexam faciunt, quam pastores canem latrantem post Leonem esse dicebant. A Virginis gradibus IV, minutis XVII, secundis IX ad eiusdem signi gradus XVII, minuta VIII, secunda XXXIV procedit. Lucrum mercaturae, seges uberior, iter salvum, opus ad finem perductum, captivus dimissus in hac mansione memorantur. Canis fidelis nomen domini novit.",
    i4Zh: "第十三宿是 Alahue。室女的五颗星连成一道弯线，牧人说那是跟在狮子后面吠叫的狗。它从处女座 4°17′09″ 走到 17°08′34″。说到这一宿，人们会提起买卖的利润、更丰足的庄稼、平安的旅程、做到底的工程和获释的囚徒。忠实的狗认得主人的名字。",
    iv9Latin:
      "Vir ex cera rubra, femina ex cera alba facti sunt, et alter alterum amplectitur; serico albo teguntur, lignum aloes et ambra fragrant. Azerut dominus nominatur. Liber hoc modo desiderium excitare vult; nos contra docemus concordiam ex colloquio nasci, et duos colores iuxta positos manere diversos. Cera mollis est, promissum firmum sit.",
    iv9Zh:
      "男子用红蜡，女子用白蜡做成，彼此相拥；上面盖着白绸，沉香与龙涎香散出香气。本宿之主称为 Azerut。书中想借此唤起欲望；我们的看法相反：和睦生于交谈，两种颜色并排放着，仍旧各是各的颜色。蜡是软的，诺言要牢靠。",
  },
  {
    i4Latin:
      "Quarta decima mansio, Azimech, Spicam Virginis habet, stellam candidam et solitariam, quam Arabes inermem vocabant. A Virginis gradibus XVII, minutis VIII, secundis XXXIV ad finem eiusdem signi tenditur. Coniuges benevolentes, semina, arbusta, navigatio et nautarum societas laudantur; iter terrestre differtur. Qui spicam colligit, paleam ventis tradit.",
    i4Zh: "第十四宿 Azimech 里有角宿一，一颗白亮而孤单的星，阿拉伯人称它为不带兵器的那一颗。它从处女座 17°08′34″ 延展到 30°00′00″。夫妻相善、种子、小树、航海与水手合伙受到称许，陆路的行程则往后推。拾起麦穗的人，把糠皮交给风。",
    iv9Latin:
      "Canis caudam suam ore tenens in aere rubro incisus est; dominus Erdegel vocatur. Pilos animalium, quos liber petit, non adhibemus, neque viri et feminae discidium quaerimus. Canis in orbem versus cogitationem significat quae semper redit: ubi os aperitur, orbis solvitur. Canis deinde surgit, aquam bibit et ad ianuam it; quo eat, ipse eligit.",
    iv9Zh:
      "一只咬着自己尾巴的狗刻在红铜上；本宿之主名叫 Erdegel。书中要的动物毛发我们不用，也不求男女分手。转成一圈的狗，像一个总是绕回来的念头：嘴一松开，圈就解了。随后狗站起来，喝了水，朝门口走去；往哪里去，由它自己选。",
  },
  {
    i4Latin:
      "Quinta decima mansio, Algafra, “tegumentum” significat: tres stellae pallidae in ima veste Virginis vix cernuntur. Ab initio Librae ad eiusdem signi gradus XII, minuta LI, secunda XXVI porrigitur. Putei fodiuntur, canales purgantur, res olim conditae quaeruntur, amicitiae reficiuntur, habitatio mutatur. Hoc tempore tacite proficisci satius est quam cum strepitu.",
    i4Zh: "第十五宿 Algafra 意为“遮盖”：三颗苍白的星落在室女的衣摆，几乎看不清。它从天秤座 0°00′00″ 伸展到 12°51′26″。人们挖井、清理水渠、寻找从前收藏的东西、修补友谊、搬换住处。在这个时候，安静地动身胜过大张旗鼓。",
    iv9Latin:
      "Vir sedens chartas manu tenet, quasi litteras legat; tus et nux muscata odorem dant; dominus est Achalich. Imago ad benevolentiam amicorum pertinet et a petente portatur. Charta, quam vir legit, non describitur: cuique epistula sua in mentem veniat. Responsum festinare non debet.",
    iv9Zh:
      "一个坐着的人手里拿着纸页，仿佛在读信；乳香与肉豆蔻带来气味；本宿之主是 Achalich。这个形象关乎朋友间的善意，由祈求的人带在身上。书里没有写明他读的是什么：让每个人想起属于自己的那封信吧。回信不必着急。",
  },
  {
    i4Latin:
      "Sexta decima mansio, Azubene, a Librae gradibus XII, minutis LI, secundis XXVI ad eiusdem signi gradus XXV, minuta XLII, secunda LI se extendit. Duae stellae clarae nunc lances Librae sunt, antea chelae Scorpionis fuerunt. Mercatores hac mansione pondera examinabant, pactiones scribebant, nummos reponebant, res domui necessarias emebant. Lanx vacua nihil mentitur.",
    i4Zh: "第十六宿 Azubene 从天秤座 12°51′26″ 伸展到 25°42′51″。两颗明亮的星如今是天秤的两只秤盘，更早以前是天蝎的双螯。商人在这一宿校验砝码、写下契约、存起银钱、购买家里要用的东西。空着的秤盘不说谎。",
    iv9Latin:
      "In lamina argentea vir in cathedra sedet et libram manu tenet; odores boni probantur; Azeruch dominus dicitur. Liber laminam septem noctibus sub stellis poni iubet, ut emptio et venditio prosperae sint. Lucrum non promittimus: libra monet ut ratio dati et accepti aperta sit. Rationes claras etiam amici libenter legunt.",
    iv9Zh:
      "银片上，一个人坐在椅上，手提天平；好闻的香料皆可；本宿之主叫作 Azeruch。书中要把银片在星空下放七个夜晚，好让买卖顺利。我们不许诺利润：天平提醒人的，是把付出与收入算得明明白白。清楚的账目，朋友也乐意读。",
  },
  {
    i4Latin:
      "Septima decima mansio Alichil est, “corona” videlicet, quam tres stellae in fronte Scorpionis faciunt. A Librae gradibus XXV, minutis XLII, secundis LI ad Scorpionis gradus VIII, minuta XXXIV, secunda XVII ducitur. Amicitia hoc tempore inita diuturna putatur; domus, muri, portus, navis ancoris deligata stabilitatem ab ea petunt. Corona haec non in capite regis, sed in limine noctis aestivae pendet.",
    i4Zh: "第十七宿是 Alichil，也就是“冠”，由天蝎前额的三颗星组成。它从天秤座 25°42′51″ 延伸到天蝎座 8°34′17″。这时结下的友谊被认为长久；房屋、墙垣、港口、系好锚的船，都向它求一份稳固。这顶冠不戴在国王头上，而悬在夏夜的门槛上。",
    iv9Latin:
      "Simia manus supra umeros tollens in sigillo ferreo inciditur; Adrieb dominus vocatur. Antiqui sigillum in domo condebant, ut fures arcerentur, et pilos animalium cremabant: hoc ultimum omittimus. Simia curiosa est; quidquid patet, temptat. Itaque imago nos de clavibus et fenestris admonet. Clavis suo loco reposita curam minuit.",
    iv9Zh:
      "铁印上刻着一只把双手举过肩头的猴子；本宿之主名叫 Adrieb。古人把印收在屋里，用来防贼，又焚烧动物的毛，后一件我们略去。猴子好奇，凡是敞开的它都要试试。所以这个形象提醒我们看看钥匙和窗户。钥匙放回原处，心事就少一件。",
  },
  {
    i4Latin:
      "Duodevicesima mansio, Alcalb, cor Scorpionis est, ubi Antares rubet. A Scorpionis gradibus VIII, minutis XXXIV, secundis XVII ad eiusdem signi gradus XXI, minuta XXV, secunda XLIII continuatur. Domus fundatur, arbores fructiferae ponuntur, aqua in hortum ducitur, ad orientem iter fit, familia ab incommodis defenditur. Stella haec propter colorem cum Marte contendere dicitur, sed locum suum non relinquit.",
    i4Zh: "第十八宿 Alcalb 是天蝎的心，心宿二在那里发红。它从天蝎座 8°34′17″ 接续到 21°25′43″。人们打下屋基、种下果树、引水入园、向东出行，也守护家人免受烦扰。据说这颗星因颜色而与火星相争，可它从不离开自己的位置。",
    iv9Latin:
      "Serpens caudam supra caput tenens in aere formatur; Egribel dominus nominatur; cornu cervi incendebatur, quod non imitamur. Liber imaginem domi servat, ne serpentes intrent, et de febribus quaedam addit, quae medico reservanda sunt. Quies serpentis in spiras collecti figuram pulchram praebet.",
    iv9Zh:
      "一条蛇把尾巴举在头上，以铜做成；本宿之主称为 Egribel；从前要烧鹿角，我们不照做。书中把图像留在家里，不让蛇进来，又说了些关于发热的话，那该留给医生。蛇盘成一圈圈静卧的样子，倒是一幅美丽的图形。",
  },
  {
    i4Latin:
      "Undevicesima mansio, Exaula, aculeum Scorpionis sublatum ostendit, duabus stellis inter se vicinis. A Scorpionis gradibus XXI, minutis XXV, secundis XLIII ad Sagittarii gradus IV, minuta XVII, secunda IX pervenit. Ager novus aperitur, arbores seruntur, messis sera colligitur, naves in litore reficiuntur, rivi obstructi purgantur. Quod nimis tensum est, hac mansione laxatur.",
    i4Zh: "第十九宿 Exaula 现出天蝎扬起的尾刺，两颗星彼此挨得很近。它从天蝎座 21°25′43″ 抵达射手座 4°17′09″。人们开垦新田、栽种树木、收割晚熟的庄稼、在岸上修船、疏通淤塞的水道。绷得太紧的东西，在这一宿松开。",
    iv9Latin:
      "Mulier manus ante faciem tenet; forma in aere fit, styrax liquidus additur, Annucel dominus est. Liber eam ad res feminarum refert, de quibus medicus vel obstetrix consulatur. Nos in ea mulierem videmus quae post diem longum vultum abscondit, dum respiratio tranquilla redit.",
    iv9Zh:
      "一位女子把双手挡在脸前；形象做在铜上，加液体安息香，本宿之主是 Annucel。书中把它用在女性身体的事上，那些事该请教医生或助产士。我们在其中看见的，是一位过完漫长一天、掩住面容、等呼吸重新平静下来的女子。",
  },
  {
    i4Latin:
      "Vicesima mansio Nahaym vocatur, “struthiones”: quattuor stellae ad flumen lacteum bibendi causa descendunt, quattuor redeunt. A Sagittarii gradibus IV, minutis XVII, secundis IX ad eiusdem signi gradus XVII, minuta VIII, secunda XXXIV patet. Equi boni emuntur, stabula exstruuntur, iumenta mansuefiunt, greges ad aquam ducuntur, comites colliguntur. Bestia manum patientem cognoscit.",
    i4Zh: "第二十宿名为 Nahaym，“鸵鸟”：四颗星走到银河边喝水，四颗星正往回走。它的范围是射手座 4°17′09″ 至 17°08′34″。人们买下好马、修建马厩、驯养牲口、领畜群去水边、聚拢同伴。动物认得有耐心的手。",
    iv9Latin:
      "Imago caput et bracchia hominis, corpus equi habet et arcum tenet; in lamina stanni fit; dominus Queyhuc appellatur. Venatoribus olim destinata erat, et pili lupi addebantur. Sagittam demimus. Arcus sine sagitta idem fere docet: tende, respira, remitte, quo spectes considera. Campus ante oculos latus patet.",
    iv9Zh:
      "图像有人的头与双臂、马的身体，手里拿弓；做在锡片上；本宿之主称为 Queyhuc。它从前是给猎人的，还要加狼毛。我们拿掉箭。没有箭的弓，教的也差不多是同一件事：拉开，呼吸，放松，想一想自己望着哪里。眼前的原野很宽。",
  },
  {
    i4Latin:
      "Vicesima prima mansio est Elbelda, regio caeli fere sine stellis, post Sagittarium sita. A Sagittarii gradibus XVII, minutis VIII, secundis XXXIV ad finem eiusdem signi vacat. Quamquam locus ipse vacuus est, domus stabilis, seges aucta, pecunia servata, iter terrestre salvum ei attribuuntur; incolae etiam aedes relictas vacuefaciunt. Vacuum non est inopia, sed spatium.",
    i4Zh: "第二十一宿是 Elbelda，射手身后一片几乎没有星的天区。从射手座 17°08′34″ 到 30°00′00″ 都空着。地方虽空，稳固的房屋、增多的庄稼、存下的钱、平安的陆路却都归给它；住户也在这时腾空不再用的屋子。空并不是匮乏，而是余地。",
    iv9Latin:
      "Vir duas facies habet, unam ante, alteram retro; Bectue dominus est. Sulphur, gagates et capilli in pyxide aenea in libro nominantur, consilio vastandi, quod reicimus. Vir bifrons Iano similis est, qui exitum et introitum eodem tempore videt et utrumque sine ira custodit. Ianua bene clausa facile aperitur.",
    iv9Zh:
      "一个人有两张脸，一张朝前，一张朝后；本宿之主是 Bectue。书中提到硫磺、煤玉和铜盒里的头发，用意是使地方荒废，我们不取。这位双面人像雅努斯，同时看见出口与入口，并且不带怒气地守着两边。关得好的门，开起来也容易。",
  },
  {
    i4Latin:
      "Vicesima secunda mansio, Caadaldeba, ab initio Capricorni ad eiusdem signi gradus XII, minuta LI, secunda XXVI patet et ultimam caeli quartam partem aperit. Duae stellae in cornibus Capri sunt, et iuxta alteram parva stella quasi ovis latet. Novas vestes induere, aqua iter facere, amicos visere, vincula solvere homines solebant; fessi quiescebant. Ovis parva a pastore numeratur.",
    i4Zh: "第二十二宿 Caadaldeba 占摩羯座 0°00′00″ 至 12°51′26″，打开天空的最后四分之一。两颗星在山羊角上，其中一颗旁边藏着一颗小星，像一只羊。人们惯于在这时穿新衣、走水路、探望朋友、解开束缚，疲倦的人则歇下来。再小的羊，牧人也会数到它。",
    iv9Latin: "Vicesima secunda mansio est Caadaldeba . . . . . . . . . . . . . . . . . . . . . . . .",
    iv9Zh:
      "校勘本在这里只留下开头几个字，说明第二十二宿名叫 Caadaldeba，随后是一排圆点，正文已经失传。图像、材料、香料和本宿之主的名字都无从核对。我们不根据别处的说法推测，也不替它补写；空着的地方，就让它空着。",
  },
  {
    i4Latin:
      "Vicesima tertia mansio, Caaddebolach, “fortuna deglutientis” dicitur, quod una stella alteram quasi haurire videtur. A Capricorni gradibus XII, minutis LI, secundis XXVI ad eiusdem signi gradus XXV, minuta XLII, secunda LI transit. Amici inter se conveniunt, vincti solvuntur, vestis vetus nova mutatur, mensa modum servat. Qui lente mandit, satis esse prius sentit.",
    i4Zh: "第二十三宿 Caaddebolach 称为“吞咽者的好运”，因为一颗星看去像要把另一颗咽下。它经过摩羯座 12°51′26″ 至 25°42′51″。朋友相聚，被缚的人得到解脱，旧衣换成新衣，餐桌上有分寸。慢慢咀嚼的人，更早觉得够了。",
    iv9Latin:
      "Feles caput canis habet et in sigillo ferreo stat; dominus Zequebin nominatur. Pilos canis, qui in libro cremantur, et voluntatem delendi dimittimus. Duo animalia, quae saepe dissident, in uno corpore quiescunt: hoc signum inter duas voces interiores pacem facilius reddit. Altera vox custodit, altera explorat.",
    iv9Zh:
      "一只长着狗头的猫站在铁印上；本宿之主称为 Zequebin。书中要焚烧的狗毛和毁坏的念头，我们都放下。两种常常不合的动物，歇在同一个身体里：这个标记让内心的两种声音更容易和好。一种声音看守，另一种声音探路。",
  },
  {
    i4Latin:
      "Vicesima quarta mansio est Caadacohot, “fortuna fortunarum”, omnium felicissima habita, quia ortus eius finem frigoris et pluvias lenes nuntiabat. A Capricorni gradibus XXV, minutis XLII, secundis LI ad Aquarii gradus VIII, minuta XXXIV, secunda XVII floret. Merces augentur, coniuges laetantur, greges fecundi sunt, lac abundat, bonum initium fit. Felicitas hic humilis est: herba sub pedibus viret.",
    i4Zh: "第二十四宿是 Caadacohot，“好运中的好运”，被看作最幸运的一宿，因为它一升起，就预告寒冷将尽、细雨将临。它从摩羯座 25°42′51″ 盛开到水瓶座 8°34′17″。货物增多，夫妻欢喜，畜群兴旺，乳汁充足，好事开头。这里的幸运很朴素：脚下的草绿了。",
    iv9Latin:
      "Mulier filium in bracchiis tenet quasi lactans; imago in cornu arietis fit; Abrine dominus vocatur. Pastores eam ad gregem augendum parabant et ramenta cornus incendebant, quod nobis non opus est. Imago curam cotidianam laudat: quod vivit, parvis et saepe repetitis muneribus crescit.",
    iv9Zh:
      "一位女子把孩子抱在怀里，像在哺乳；图像做在公羊角上；本宿之主名叫 Abrine。牧人为了使畜群增多而备下它，还焚烧角屑，我们用不着这样。这个形象称许的是日常照料：活着的东西，靠一次又一次小小的给予长大。",
  },
  {
    i4Latin:
      "Vicesima quinta mansio, Caadalhacbia, “fortuna tabernaculorum” est. Quattuor stellae in Aquario tentorium parvum figurant; cum oriuntur, animalia latibulis exeunt. Ab Aquarii gradibus VIII, minutis XXXIV, secundis XVII ad eiusdem signi gradus XXI, minuta XXV, secunda XLIII consistit. Arbores et segetes custodiuntur, nuntii salvi perveniunt, tentoria figuntur, horti rigantur. Sub tecto tenui quoque somnus bonus est.",
    i4Zh: "第二十五宿 Caadalhacbia 是“帐篷的好运”。宝瓶座的四颗星搭成一顶小帐；它们升起，动物便走出藏身处。它停在水瓶座 8°34′17″ 与 21°25′43″ 之间。树木与庄稼有人看守，信使平安抵达，帐篷扎稳，园子得到浇灌。屋顶虽薄，也能睡得好。",
    iv9Latin:
      "Vir arborem serens in ligno fici sculpitur; flores arborum odorem dant; Aziel dominus est. Sigillum in arbore loci suspendebatur, ut fructus ab iniuria servarentur. Haec imago inter omnes facillime hodie intellegitur: qui arborem serit, annis futuris confidit et aquam portat. Umbra arboris aliis quoque patebit.",
    iv9Zh:
      "一个正在种树的人刻在无花果木上；树上的花散出香气；本宿之主是 Aziel。印从前挂在当地的树上，好让果实免受损害。在所有图像里，它在今天最容易懂：种树的人相信往后的年月，手里提着水。将来有了树荫，别人也能来乘凉。",
  },
  {
    i4Latin:
      "Vicesima sexta mansio, Almiquedam, prior fundens est, id est prima pars urnae magnae, quam duae stellae Pegasi faciunt. Ab Aquarii gradibus XXI, minutis XXV, secundis XLIII ad Piscium gradus IV, minuta XVII, secunda IX effunditur. Concordia multorum, iter prosperum, cultus corporis, aqua in usum reposita huic tribuuntur. Urna plena tacet; cum inclinatur, vocem habet.",
    i4Zh: "第二十六宿 Almiquedam 是“前一个倾注处”，也就是大水罐的前半，由飞马座的两颗星组成。它从水瓶座 21°25′43″ 倾泻到双鱼座 4°17′09″。众人和睦、旅程顺利、梳洗修饰、储水备用，都归给它。装满的水罐不出声，倾斜的时候才有声音。",
    iv9Latin:
      "Mulier capillis solutis vas ante se habet et comam pectit; ex cera alba et masticha fit; Tagriel dominus dicitur. Liber amorem alienum ita ad se trahere cupit. Nos speculum mulieri reddimus: comam suam pectit, nodos sine dolore solvit, et sibi ipsa primum benigna est. Pecten deinde in vase reponitur.",
    iv9Zh:
      "一位披散长发的女子，面前放着器皿，正在梳头；用白蜡和乳香脂做成；本宿之主叫作 Tagriel。书中想这样把别人的爱拉向自己。我们把镜子还给这位女子：她梳自己的头发，慢慢解开发结，不扯疼自己，先待自己温和。随后，梳子放回器皿里。",
  },
  {
    i4Latin:
      "Vicesima septima mansio Aigarf almuehar vocatur, posterior fundens. Una stella in ala Pegasi, altera in capite Andromedae urnae marginem alterum claudunt. A Piscium gradibus IV, minutis XVII, secundis IX ad eiusdem signi gradus XVII, minuta VIII, secunda XXXIV defluit. Merces et messes crescunt, vasa reficiuntur, balnea purgantur, aqua sordida emittitur. Quod effusum est, locum recentibus dat.",
    i4Zh: "第二十七宿名为 Aigarf almuehar，后一个倾注处。一颗星在飞马的翅膀上，另一颗在仙女的头上，合成水罐的另一道边沿。它流过双鱼座 4°17′09″ 至 17°08′34″。货物与收成增长，器皿得到修补，浴室清洗干净，脏水排走。倒出去的，为新鲜的腾出位置。",
    iv9Latin:
      "Vir alatus vas vacuum et perforatum ad os tollit; ex terra rubra fingitur et coquitur; Abliemel dominus est. Odores graves, quos liber addit, et damnum balneis paratum seponimus. Vas perforatum non impletur, quamvis diligenter hauriatur: prius foramen inveniendum est, deinde aqua petenda.",
    iv9Zh:
      "一个有翅膀的人把一只空而有孔的器皿举到嘴边；用红土塑成再烧制；本宿之主是 Abliemel。书中加上的浓重气味，以及损坏浴室的用意，我们都搁在一边。有孔的器皿，再勤快地舀水也装不满：先找到漏洞，再去打水。",
  },
  {
    i4Latin:
      "Vicesima octava mansio, Arrexhe, “funis” est, quo urna e puteo trahitur; alii ventrem Piscis dicunt, ubi Mirach lucet. A Piscium gradibus XVII, minutis VIII, secundis XXXIV ad finem eiusdem signi tenditur atque orbem complet. Merces, segetes, itinera, laetitia coniugum, flumina et piscinae in ea memorantur. Finis funis manum contingit, et initium redit.",
    i4Zh: "第二十八宿 Arrexhe 是“绳”，水罐靠它从井里提上来；也有人说它是鱼腹，奎宿九在那里发亮。它占双鱼座 17°08′34″ 至 30°00′00″，补全了圆环。货物、庄稼、旅途、夫妻的欢喜、江河与鱼塘，都在这一宿被提起。绳的末端碰到手，开头又回来了。",
    iv9Latin:
      "Piscis in aere inciditur et nomen in latere eius scribitur; Anuxi dominus appellatur. Piscatores imaginem filo ligatam in aquam demittebant, ut pisces convenirent. Nos aquam puram relinquimus et nihil in eam iacimus; piscis in charta natat, ubi finis mensis lunaris novo initio iungitur. Sic orbis sine nodo clauditur.",
    iv9Zh:
      "铜上刻一条鱼，名字写在鱼身侧面；本宿之主称为 Anuxi。渔人把图像系在线上放入水中，好让鱼群聚来。我们让水保持干净，什么也不往里投；鱼在纸上游，月亮一圈的末尾在那里接上新的开头。这样，圆环不打结也合上了。",
  },
];
