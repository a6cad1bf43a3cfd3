import type { MansionPassages } from "../../src/contract/mansions.ts";

/**
 * What the book says of each mansion, told in our own simple Latin with its Chinese: first the
 * mansion and its uses (I.4), then its image (IV.9). Number 1 stands first.
 */
export const PASSAGES: readonly MansionPassages[] = [
  {
    i4Latin:
      "Prima mansio Alnath vocatur; ab initio Arietis ad eiusdem signi gradus XII, minuta LI, secunda XXVI patet. Sapientes Indorum, quos liber testes citat, Luna hanc mansionem tenente iter ingredi et medicinam quae alvum solvit sumere solebant. Imagines fiunt ut viator salvus et sanus eat; aliae discordiam inter virum et uxorem vel inter amicos quaerunt.",
    i4Zh: "第一宿名为 Alnath，自白羊座 0°00′00″ 至 12°51′26″。书中援引印度智者的说法：月亮在这一宿时，他们动身远行，也服用通便的药。这时制作的图像，有的为旅人求平安健康，有的要使夫妻失和，或使朋友结怨。",
    iv9Latin:
      "Imago huius mansionis ad destruendum et vastandum pertinet; dominus eius Geriz vocatur. In anulo ferreo vir niger stans figuratur, capillis involutis et circumligatis, qui hastam dextra manu tenet quasi pugnaturus. Styrace liquido suffitur et cera nigra signatur. Verba quae sequuntur perniciem hominis certi petunt; ea hic omittimus.",
    iv9Zh:
      "图像用于毁坏，使地方荒废；本宿之主名叫 Geriz。铁环上做一个深色的人，站立着，头发束起缠好，右手持矛，像要作战。熏过液体安息香，再用黑蜡封印。随后的祈词求某个人遭到不幸，这里从略。",
  },
  {
    i4Latin:
      "Secunda mansio, Albotain nomine, ab Arietis gradibus XII, minutis LI, secundis XXVI ad eiusdem signi gradus XXV, minuta XLII, secunda LI porrigitur. Ad opera terrae pertinet: rivi et putei fodiuntur, thesauri absconditi quaeruntur, triticum copiose seritur. Alia opera nocent: aedificium nondum perfectum destruitur, captivi in carcere firmius tenentur.",
    i4Zh: "第二宿名叫 Albotain，自白羊座 12°51′26″ 至 25°42′51″。它多与土地上的活计有关：开溪渠，掘水井，寻找埋藏的财宝，大片播种小麦。书中还列出两种伤人的用途：毁坏尚未完工的房屋，把俘虏在牢里关得更紧。",
    iv9Latin:
      "Haec imago iram hominis removet eumque cum petente conciliat. Ex cera alba et masticha rex coronatus fingitur et ligno aloes suffitur; Enedil dominus est. Deinde liber figuram nuntiat, sed pagina editionis eam non praebet.",
    iv9Zh:
      "这幅图像用来平息一个人的怒气，使他与祈求的人和好。白蜡与乳香脂合在一起，塑成戴冠的国王，熏沉香；本宿之主是 Enedil。书中接着预告一幅图形，校勘本的这一页却没有印出；这里也不补画。",
  },
  {
    i4Latin:
      "Tertia mansio est Azoraya; ab Arietis gradibus XXV, minutis XLII, secundis LI ad Tauri gradus VIII, minuta XXXIV, secunda XVII extenditur. Imagines fiunt ut navigantes mare salvi transeant et domum redeant. Conveniunt etiam opus alchimiae et omnia quae igne perficiuntur, venatio in agris, amor inter virum et uxorem; captivorum quoque custodia firmatur.",
    i4Zh: "第三宿是 Azoraya，自白羊座 25°42′51″ 至金牛座 8°34′17″。书中在这一宿为航海的人制作图像，求他们平安渡海，回到家里。炼金、用火完成的各种工艺、野外狩猎、夫妻相爱，也都归在这里；另有一项，是看守俘虏。",
    iv9Latin:
      "Mulier bene vestita in sella sedet et dextram manum supra caput tollit. Imago in anulo argenteo fit, cuius tabula quadrata est, et moscho, camphora, masticha suffitur. Annuncia dominus vocatur; omnia bona ab eo petuntur. Figura quam liber promittit in editione deest.",
    iv9Zh:
      "一位衣着端整的女子坐在椅上，右手举过头顶：图像做在银戒上，戒面是方的，熏麝香、樟脑和乳香脂。本宿之主名叫 Annuncia，人们向它求各样好东西。书中说下面附有一幅图形，校勘本里同样没有。",
  },
  {
    i4Latin:
      "Quarta mansio Aldebaran dicitur et a Tauri gradibus VIII, minutis XXXIV, secundis XVII ad eiusdem signi gradus XXI, minuta XXV, secunda XLIII pertinet. Liber ei fere sola damna adscribit: urbes et aedificia, fontes et putei, thesauri sub terra conditi destruuntur; inter virum et uxorem discordia oritur. Serpentes quoque et bestiae venenatae vinciuntur.",
    i4Zh: "第四宿叫作 Aldebaran，自金牛座 8°34′17″ 至 21°25′43″。归给它的几乎都是损害：城镇和房屋、泉源和水井、埋在地下的财宝遭到毁坏，夫妻之间起了不和。只有一项可以用来防身，就是制伏爬虫和有毒的动物。",
    iv9Latin:
      "Eques serpentem dextra tenens in cera rubra fingitur et myrrha rubra ac styrace suffitur; Assarez dominus nominatur. Liber hac imagine inimicitiam et discordiam movet. Petitio in tergo scribitur; quia ad certum hominem spectat, hic omittitur.",
    iv9Zh:
      "骑马的人右手握着一条蛇，用红蜡塑成，熏红没药与安息香；本宿之主称为 Assarez。书中用它招来敌意，使人们彼此不和。按照通则，求仇怨的话写在塑像背上；那些话指向某个人，这里从略。",
  },
  {
    i4Latin:
      "Quinta mansio, Almices, a Tauri gradibus XXI, minutis XXV, secundis XLIII ad Geminorum gradus IV, minuta XVII, secunda IX durat. Pueri qui artem vel litteras discunt in ea bene proficiunt. Fiunt etiam imagines pro iis qui iter faciunt, ut salvi eant et redeant, et pro navibus, ut celeriter currant. Aedificia firmantur; vir et uxor concordes fiunt.",
    i4Zh: "第五宿 Almices，自金牛座 21°25′43″ 至双子座 4°17′09″。孩子学手艺、学识字，在这一宿容易学成。书中为出门的人制作图像，求他们一路平安，回得了家；为船只求航行迅速。加固房屋、促成夫妻和睦，也列在其中。",
    iv9Latin:
      "In sigillo argenteo caput viri sine corpore inciditur et santalo suffitur; dominus est Cabil. Qui ad regem vel magistratus accedit sigillum secum fert, ut benigne accipiatur. Noctu idem sub capite ponitur, ut petenti per somnium respondeatur.",
    iv9Zh:
      "银印上刻一个没有身体的男子头像，熏檀香；本宿之主是 Cabil。印有两种用法。去见国王或官长时带在身上，求他们善待自己；夜里放在头下，求梦里得到答复。书中把梦当作回答，这一点没有证据支持。",
  },
  {
    i4Latin:
      "Sexta mansio Athaya nominatur; a Geminorum gradibus IV, minutis XVII, secundis IX ad eiusdem signi gradus XVII, minuta VIII, secunda XXXIV tendit. Ad bellum spectat: urbes obsidentur, reges ultionem de hostibus petunt, segetes et arbores vastantur. Medicina in ea sumpta vim amittere dicitur. Amicitia tamen inter duos homines et venatio in agris eidem mansioni conveniunt.",
    i4Zh: "第六宿名叫 Athaya，自双子座 4°17′09″ 至 17°08′34″。它的用途多与战事有关：围攻城镇，替君王向敌人复仇，毁坏庄稼和树木。书中还说可以使药物失去效力。另有两项性质不同：促成两个人的友谊，以及到野外打猎。",
    iv9Latin:
      "Ut duo homines inter se ament, liber duas imagines ex cera alba fieri iubet, quae sese amplectuntur. Panno serico albo involvuntur, ligno aloes et ambra suffiuntur; Nedeyrahe dominus appellatur. Imago alienam voluntatem sine consensu flectere conatur; ideo inter pericula numeratur.",
    iv9Zh:
      "书中用这幅图像使两个人相爱：白蜡做成两个小像，彼此拥抱，裹进白色丝绸，熏沉香与龙涎香。本宿之主称为 Nedeyrahe。它想不经同意就左右别人的心意，因此列为关系操控。",
  },
  {
    i4Latin:
      "Septima mansio, Aldirah, a Geminorum gradibus XVII, minutis VIII, secundis XXXIV ad finem eiusdem signi pertinet. Mercatoribus favet: merces et lucrum augentur, iter tutum est, messes crescunt. Amici et socii bene inter se conveniunt. Imagine etiam muscae a loco quolibet arcentur. Unum opus nocet, quo officia et magisteria aliorum destruuntur.",
    i4Zh: "第七宿 Aldirah，自双子座 17°08′34″ 至 30°00′00″。它照顾做买卖的人：货物增多，获利丰厚，路上平安；庄稼也长得好，朋友和伙伴相处融洽。还有一种图像，用来把苍蝇挡在门外。伤人的用途有一项，就是损毁别人的职事。",
    iv9Latin:
      "Vir vestitus manus ad caelum tendit, sicut qui precatur et supplicat; imago in sigillo argenteo caelatur et bonis odoribus suffitur. Siely dominus est; omnia bona ab eo petuntur. Qui petit, sigillum secum portat et mundus incedit.",
    iv9Zh:
      "一个穿戴整齐的人向天伸出双手，像在祈祷恳求：形象刻在银印上，凡是好闻的香料都可以熏。本宿之主是 Siely，人们向它求各样好东西。按照通则，这样的请求写在人像胸前；祈求的人把印带在身上，保持洁净。",
  },
  {
    i4Latin:
      "Octava mansio est Annathra; ab initio Cancri ad eiusdem signi gradus XII, minuta LI, secunda XXVI iacet. Amor et amicitia in ea conciliantur, et qui una iter faciunt socii boni fiunt. Mures quoque imagine ex loco pelluntur. Captivis autem haec mansio gravis est: carcer eorum firmatur, et ipsi affliguntur. Haec duo opera liber cum ceteris sine discrimine enumerat.",
    i4Zh: "第八宿是 Annathra，自巨蟹座 0°00′00″ 至 12°51′26″。书中在这一宿促成相爱与友谊，让同路的旅人彼此和睦，也用图像把老鼠赶出屋子。对俘虏来说，这是严酷的时候：有的图像要使监牢更加牢固，有的要使他们受苦。",
    iv9Latin:
      "Haec imago ad victoriam in bello pertinet. In stanno aquila fit, quae faciem hominis habet; in pectore eius nomen domini, Annediex, scribitur. Sulphure suffitur. Qui eam portat ante exercitum incedit, ut hostes vincantur.",
    iv9Zh:
      "这幅图像求的是战场上的胜利。锡上做一只长着人脸的鹰，胸前写本宿之主的名字 Annediex，熏硫磺；出征时，有人带着它走在军队前面。硫磺燃烧的烟有毒，所以除了战争的用途，这一宿还多了一项材料上的风险。",
  },
  {
    i4Latin:
      "Nona mansio Atarf appellatur; a Cancri gradibus XII, minutis LI, secundis XXVI ad eiusdem signi gradus XXV, minuta XLII, secunda LI numeratur. Opera eius nocent omnia: messes perduntur, iter facientes impediuntur, socii inter se separantur et inimici fiunt. Regula communis talia opera ad Lunam impeditam remittit.",
    i4Zh: "第九宿称为 Atarf，自巨蟹座 12°51′26″ 至 25°42′51″。列在这里的用途都会伤人：毁坏庄稼，妨碍赶路的人，使同伴分离，又使他们互相怨恨。按照这一章的通则，这类事情要等到月亮受土星、火星妨碍的时候。",
    iv9Latin:
      "Liber hac imagine infirmitatem homini infert. In plumbo vir figuratur, qui oculos manibus tegit; resina pini suffitur; Raubel dominus nominatur. Verba quibus homo certus petitur omittimus. Plumbum ipsum venenum est.",
    iv9Zh:
      "书中用这幅图像使人患病。铅上做一个用双手遮住眼睛的人，熏松脂；本宿之主称为 Raubel。祈词会点出要加害的人，这里从略。铅本身有毒，会伤到做印和拿印的人；松脂的烟也刺激呼吸。",
  },
  {
    i4Latin:
      "Decima mansio, Algebha, a Cancri gradibus XXV, minutis XLII, secundis LI ad Leonis gradus VIII, minuta XXXIV, secunda XVII extenditur. Vir et uxor in ea se diligunt, aedificia stant et durant, socii alter alteri auxilium ferunt. Contra hostes quoque valet, quibus damnum infertur, et captivos in custodia firmiter tenet.",
    i4Zh: "第十宿 Algebha，自巨蟹座 25°42′51″ 至狮子座 8°34′17″。夫妻相爱，房屋牢固耐久，同伴之间互相帮助，都在这一宿求得。它也被用来对付敌人，使他们受损；还有一种图像，是为了把俘虏看守得更紧。",
    iv9Latin:
      "Caput leonis in auro vel aurichalco formatur et ambra suffitur; dominus est Aredafir. Liber imaginem ad morbos sanandos et ad partum faciliorem adhibet; aquam etiam, qua sigillum lotum est, bibi iubet. Haec medicina probata non est, et aqua metallo infecta nocere potest.",
    iv9Zh:
      "狮子的头做在黄金或黄铜上，熏龙涎香；本宿之主是 Aredafir。书中用它医治疾病，也求产妇生产顺利，甚至让病人喝下洗过印的水。这些说法没有医学依据，泡过金属的水不能喝；生病和生产的事，要交给医生和助产士。",
  },
  {
    i4Latin:
      "Undecima mansio est Azobra, a Leonis gradibus VIII, minutis XXXIV, secundis XVII ad eiusdem signi gradus XXI, minuta XXV, secunda XLIII posita. Captivi in ea liberantur; merces lucrum afferunt, viatores salvi perveniunt, aedificia firma manent, sociorum res augentur. His operibus liber unum bellicum adiungit, obsidionem urbium.",
    i4Zh: "第十一宿是 Azobra，自狮子座 8°34′17″ 至 21°25′43″。被俘的人在这一宿求得释放；买卖获利，旅人平安抵达，房屋稳固，同伴的境况兴旺。这几项都与人为善，另有一项属于战事，就是围攻城镇。",
    iv9Latin:
      "Vir leonem equitat et sinistra manu aurem eius tenet: imago in lamina auri inciditur et croco suffitur. Necol dominus vocatur. Qui laminam portat, timeri et honorari cupit, praesertim cum ad potentes accedit.",
    iv9Zh:
      "一个人骑着狮子，左手握住它的耳朵：图像刻在金片上，熏番红花。本宿之主名叫 Necol。带着金片的人，求的是受人敬畏；去见有权势的人时，也求对方善待自己。按照通则，求尊荣的话写在人像头上。",
  },
  {
    i4Latin:
      "Duodecima mansio, quae Acarfa dicitur, a Leonis gradibus XXI, minutis XXV, secundis XLIII ad Virginis gradus IV, minuta XVII, secunda IX transit. Messes et plantae in ea crescunt. Servi quoque, captivi et socii meliore condicione utuntur, si imago ad id facta est. Navibus autem haec mansio adversa est: cursus earum impeditur.",
    i4Zh: "第十二宿叫作 Acarfa，自狮子座 21°25′43″ 至处女座 4°17′09″。庄稼和草木在这一宿长得旺盛。书中也为仆役、俘虏和同伴制作图像，使他们的境况好一些。对船只来说，这一宿却不顺：有一种图像专门用来阻碍航行。",
    iv9Latin:
      "Draco cum viro pugnans in plumbo nigro fit; pili leonis et asa foetida incenduntur; Abdizu dominus est. Liber ita duos amantes separare conatur. Petitio, quae in tergo scribitur, hic omittitur. Plumbum et fumus ipsi artifici nocent.",
    iv9Zh:
      "黑铅上做一条与人搏斗的龙，熏的是狮毛和气味刺鼻的阿魏；本宿之主是 Abdizu。书中想用它拆散一对恋人，按照通则，求分离的话写在人像背上，这里从略。铅和这样的烟都伤身体。",
  },
  {
    i4Latin:
      "Tertia decima mansio Alahue vocatur; a Virginis gradibus IV, minutis XVII, secundis IX ad eiusdem signi gradus XVII, minuta VIII, secunda XXXIV patet. Merces et lucrum augentur, messes abundant, viatores salvi eunt et redeunt. Captivi e vinculis solvuntur. Fiunt etiam imagines ut homines petenti benevoli sint.",
    i4Zh: "第十三宿名为 Alahue，自处女座 4°17′09″ 至 17°08′34″。列在这一宿的有货物增多、买卖获利、庄稼丰收和旅途平安。被俘的人也在这时求得释放。还有一种图像，为的是得到他人的善意，使他们愿意听一听请求。",
    iv9Latin:
      "Vir ex cera rubra, femina ex cera alba fiunt, et alter alterum amplectitur. Serico albo involvuntur, ligno aloes et ambra suffiuntur; Azerut dominus nominatur. Imago pacem et amorem inter virum et uxorem quaerit, sed desiderium quoque excitare vult, sive alter consentit sive non.",
    iv9Zh:
      "男子用红蜡，女子用白蜡，做成彼此拥抱的样子，裹进白色丝绸，熏沉香与龙涎香；本宿之主称为 Azerut。图像求的是夫妻和好，也想唤起对方的欲望，却没有问过对方愿不愿意，所以这一宿的风险里有“绕过同意”。",
  },
  {
    i4Latin:
      "Quarta decima mansio, Azimech, a Virginis gradibus XVII, minutis VIII, secundis XXXIV ad finem eiusdem signi tenditur. Amor inter virum et uxorem in ea fovetur, aegri medicinis curantur. Reges bene se habent, nautae salvi navigant, socii amici manent. Qui terra iter facit, impeditur; segetes et plantae, si imago ad malum facta est, pereunt.",
    i4Zh: "第十四宿 Azimech，自处女座 17°08′34″ 至 30°00′00″。书中在这一宿求夫妻相爱、君王安好、同伴友好，也在这时用药治病。走海路的人得平安，走陆路的人却受阻碍。另有伤人的图像，使庄稼和草木受到毁坏。",
    iv9Latin:
      "Canis caudam suam ore tenens in aere rubro inciditur; pilis canis et felis suffitur; Erdegel dominus vocatur. Liber hac imagine virum a femina separat. Petitionem omittimus. Idem mansionis duodecimae imago quaerit.",
    iv9Zh:
      "一只狗咬着自己的尾巴，刻在红铜上，熏狗和猫的毛；本宿之主名叫 Erdegel。书中用这幅图像使男子与女子分开，求分离的话写在狗的背上，这里从略。第十二宿的图像也是同样的用途，那里画的是龙与人。",
  },
  {
    i4Latin:
      "Quinta decima mansio Algafra dicitur; ab initio Librae ad eiusdem signi gradus XII, minuta LI, secunda XXVI porrigitur. Putei in ea fodiuntur et thesauri conditi e terra tolluntur. Cetera opera separant et nocent: iter facientes impediuntur, vir ab uxore et amicus ab amico disiungitur, domus destruuntur, hostes damnum accipiunt.",
    i4Zh: "第十五宿叫作 Algafra，自天秤座 0°00′00″ 至 12°51′26″。人们在这一宿掘井，也把埋藏的财宝从地下取出。其余的用途都在于拆散或损害：妨碍旅人，使夫妻分离、朋友失和，毁坏房屋，叫敌人受损。",
    iv9Latin:
      "Vir sedens chartas manu tenet, quasi litteras legat. Ture et nuce muscata suffitur; dominus est Achalich. Imago amicitiam et benevolentiam conciliat et a petente portatur.",
    iv9Zh:
      "一个坐着的人手里拿着纸页，像在读信；熏乳香与肉豆蔻，本宿之主是 Achalich。图像用来结交朋友、得到他们的善意，做好以后由祈求的人带在身上。古书里的香料名称不容易对上今天的东西，“肉豆蔻”只是一种解释。",
  },
  {
    i4Latin:
      "Sexta decima mansio est Azubene, a Librae gradibus XII, minutis LI, secundis XXVI ad eiusdem signi gradus XXV, minuta XLII, secunda LI. Liber eam mercibus, messibus et viatoribus contrariam facit; discordiam etiam inter amicos et inter virum et uxorem ponit. Unum opus misericors est: captivi ex carcere exeunt. Imago libri quarti, quae lucrum quaerit, alio spectat.",
    i4Zh: "第十六宿是 Azubene，自天秤座 12°51′26″ 至 25°42′51″。这一章说它不利于买卖、庄稼和旅人，又会使朋友失和、夫妻失和；善意的用途只有一项，就是让俘虏获释。第四卷为同一宿所记的图像，求的却是买卖得利。",
    iv9Latin:
      "In lamina argentea vir in cathedra sedet et libram manu tenet. Bonis odoribus suffitur; Azeruch dominus dicitur. Lamina septem noctibus sub stellis ponitur. Deinde qui emit et vendit lucrum ab ea sperat.",
    iv9Zh:
      "银片上，一个人坐在椅上，手提天平；熏的是好闻的香料，本宿之主叫作 Azeruch。银片做好后，要在星空下放七个夜晚。带着它做买卖的人，希望买进卖出都能得利。这样的利润没有根据，花钱的决定不能靠它。",
  },
  {
    i4Latin:
      "Septima decima mansio Alichil nominatur; a Librae gradibus XXV, minutis XLII, secundis LI ad Scorpionis gradus VIII, minuta XXXIV, secunda XVII ducitur. Mala fortuna in ea melior fit. Amicitia quae tum initur diu durare creditur. Aedificia firmantur, nautae in mari salvi sunt. Obsidio quoque urbium ei adscribitur.",
    i4Zh: "第十七宿名为 Alichil，自天秤座 25°42′51″ 至天蝎座 8°34′17″。书中说，月亮在此时结下的情谊能够长久，坏运气也会好转。加固房屋、保佑海上的船员，都归在这一宿；另有一项是围攻城镇。",
    iv9Latin:
      "Simia manus supra umeros tollens in sigillo ferreo inciditur; Adrieb dominus vocatur. Pilis animalium suffitur et in domo conditur, ne fures intrent neque res domus auferant.",
    iv9Zh:
      "铁印上刻一只猴子，双手举过肩头；本宿之主名叫 Adrieb。熏过动物的毛以后，把印埋在屋里，为的是不让贼进门，也不让家里的东西被偷走。这幅图像不伤人，列入风险的是烟、动物的毛和埋在屋里的铁。",
  },
  {
    i4Latin:
      "Duodevicesima mansio, Alcalb, a Scorpionis gradibus VIII, minutis XXXIV, secundis XVII ad eiusdem signi gradus XXI, minuta XXV, secunda XLIII continuatur. Adversus potentes valet: coniurationes contra reges in ea fiunt, et ultio de hostibus petitur; discordia inter homines seritur. Idem tamen tempus aedificia firmat et captivos liberat.",
    i4Zh: "第十八宿 Alcalb，自天蝎座 8°34′17″ 至 21°25′43″。它与权势者为敌：书中列出合谋反对君王、向敌人复仇、使人们彼此失和。同一段时间也用来加固房屋，并让俘虏得到释放。",
    iv9Latin:
      "Serpens caudam supra caput tenens in aere formatur et cornu cervi suffitur; Egribel dominus nominatur. Imago domi servatur, ne serpentes intrent. Liber eam etiam contra febres et ventris dolores adhibet; aegrotus autem medicum adeat.",
    iv9Zh:
      "一条蛇把尾巴举在头上，以铜做成，熏鹿角；本宿之主称为 Egribel。图像留在家里，为的是不让蛇进门。书中还用它对付发热和腹痛，这种说法没有医学依据：发热不退，或肚子疼得厉害，要去看医生。",
  },
  {
    i4Latin:
      "Undevicesima mansio, Exaula, a Scorpionis gradibus XXI, minutis XXV, secundis XLIII ad Sagittarii gradus IV, minuta XVII, secunda IX pervenit. Fere tota belli est: urbes obsidentur, hostes vincuntur et bonis suis privantur, incolae sedibus pelluntur, naves franguntur, captivi alii fugiunt, alii pereunt. Praeter haec duo opera pacis nominantur, iter prosperum et messis aucta.",
    i4Zh: "第十九宿 Exaula，自天蝎座 21°25′43″ 至射手座 4°17′09″。这几乎是一份战事清单：围攻城镇，战胜敌人，夺取财物，把居民逐出住处，损毁船只；俘虏有的逃脱，有的受到伤害。平时的用途只有两项：旅途顺利，庄稼增收。",
    iv9Latin:
      "Mulier manus ante faciem tenet: imago in aere fit et styrace liquido suffitur; Annucel dominus est. Liber eam mulieribus destinat quarum menses retenti sunt. Haec res ad medicum pertinet, praesertim si mulier gravida esse potest.",
    iv9Zh:
      "一位女子把双手挡在脸前：图像做在铜上，熏液体安息香；本宿之主是 Annucel。书中把它用在月经迟迟不来的时候。这种用法没有医学依据；月经不来有许多原因，也可能是怀孕，该请教医生。",
  },
  {
    i4Latin:
      "Vicesima mansio Nahaym vocatur; a Sagittarii gradibus IV, minutis XVII, secundis IX ad eiusdem signi gradus XVII, minuta VIII, secunda XXXIV extenditur. Bestiae magnae et ferae in ea domantur, iter celeriter perficitur. Alia opera cogunt aut nocent: homo ad locum destinatum venire compellitur, captivi arcte tenentur et affliguntur, sociorum divitiae minuuntur.",
    i4Zh: "第二十宿名叫 Nahaym，自射手座 4°17′09″ 至 17°08′34″。人们在这一宿驯服高大的野兽，也求赶路迅速。其余的用途在于强迫或损害：使人来到指定的地方，把俘虏关紧、使他们受苦，减损同伴的财物。",
    iv9Latin:
      "Imago caput et bracchia hominis, corpus equi habet et arcum tenet; in lamina stanni fit et pilis lupi suffitur. Queyhuc dominus appellatur. Venatori destinata est, qui feras capere vult. Eadem fere figura in caelo Sagittarium significat.",
    iv9Zh:
      "图像有人的头和双臂、马的身体，手里拿着弓；做在锡片上，熏狼毛。本宿之主称为 Queyhuc。它是给猎人用的，求的是捕到野兽。这一宿落在射手座，图像与天上那位半人半马的弓手，几乎是同一个模样。",
  },
  {
    i4Latin:
      "Vicesima prima mansio est Elbelda, a Sagittarii gradibus XVII, minutis VIII, secundis XXXIV usque ad finem eiusdem signi. Aedificia in ea firmantur, messes crescunt, res familiares augentur, viatores salvi eunt. Inter haec opera unum disiungit: vir et uxor separantur. Imago quoque libri quarti damnum quaerit, nam ad vastandum pertinet.",
    i4Zh: "第二十一宿是 Elbelda，自射手座 17°08′34″ 至 30°00′00″。加固房屋、使庄稼增收、使财物增多、让旅人平安，都归在这一宿。只有一项与它们不同：使夫妻分离。第四卷为这一宿所记的图像，也是用来使地方荒废的。",
    iv9Latin:
      "Vir duas facies habet, unam ante, alteram retro; Bectue dominus est. Sulphure et gagate suffitur et cum capillis in pyxide aenea ponitur. Imago in loco conditur quem liber vastari et deseri vult. Verba addita hic omittimus.",
    iv9Zh:
      "一个人有两张脸，一张朝前，一张朝后；本宿之主是 Bectue。熏过硫磺与煤玉，把它同头发一起收进铜盒，再埋到某个地方；书中要让那里毁坏，无人居住。硫磺的烟有毒，随图像念的词句这里从略。",
  },
  {
    i4Latin:
      "Vicesima secunda mansio, Caadaldeba, ab initio Capricorni ad eiusdem signi gradus XII, minuta LI, secunda XXVI patet. Infirmitates in ea curantur et socii sibi benevoli fiunt. Duo hominum genera fugam petunt: servi a dominis, captivi e carcere. Discordia etiam inter duos ponitur. Imago quae in libro quarto sequi debebat non exstat.",
    i4Zh: "第二十二宿 Caadaldeba，自摩羯座 0°00′00″ 至 12°51′26″。书中在这一宿求疾病痊愈、同伴友善，也使两个人失和。有两种图像帮人逃走：一种为仆役，一种为俘虏。第四卷里本该有的图像没有留存，所以这一宿只有这一章可查。",
    iv9Latin: "Vicesima secunda mansio est Caadaldeba . . . . . . . . . . . . . . . . . . . . . . . .",
    iv9Zh:
      "校勘本在这里只留下开头几个字，说明第二十二宿名叫 Caadaldeba，随后是一排圆点，正文已经失传。图像、材料、香料和本宿之主的名字都无从核对。我们不根据别处的说法推测，也不替它补写；空着的地方，就让它空着。",
  },
  {
    i4Latin:
      "Vicesima tertia mansio Caaddebolach dicitur; a Capricorni gradibus XII, minutis LI, secundis XXVI ad eiusdem signi gradus XXV, minuta XLII, secunda LI transit. Aegri sanitatem in ea recipiunt, amici coniunguntur, captivi vinculis solvuntur. Quartum opus his contrarium est, nam virum ab uxore separat. Plura huic mansioni non adscribuntur.",
    i4Zh: "第二十三宿叫作 Caaddebolach，自摩羯座 12°51′26″ 至 25°42′51″。归给它的用途很少，只有四项。前三项为人解困，或把人聚到一起：病人恢复健康，俘虏解开锁链，朋友相聚。最后一项把人拆开：使夫妻分离。",
    iv9Latin:
      "Feles caput canis habet et in sigillo ferreo inciditur; pilis canis suffitur; Zequebin dominus nominatur. Imago ad destruendum et vastandum adhibetur: in loco ponitur cui nocendum est. Verba ad id pertinentia omittimus.",
    iv9Zh:
      "铁印上刻一只猫，却长着狗的头，熏狗毛；本宿之主称为 Zequebin。图像用于毁坏，使地方荒废，做好以后放到要损害的地方，词句这里从略。第一宿和第二十一宿的图像也是同样的用途。",
  },
  {
    i4Latin:
      "Vicesima quarta mansio est Caadacohot, a Capricorni gradibus XXV, minutis XLII, secundis LI ad Aquarii gradus VIII, minuta XXXIV, secunda XVII. Merces augentur, vir et uxor benevoli sunt, milites victoriam reportant. Nocent duo opera: unum sociorum divitias minuit, alterum efficit ne magistratus officio suo fungi possit.",
    i4Zh: "第二十四宿是 Caadacohot，自摩羯座 25°42′51″ 至水瓶座 8°34′17″。货物增多，夫妻相待和善，士兵得胜，都归在这一宿。另有两项会损害他人：一项减损同伴的财物，一项妨碍官员，使他们不能行使职权。",
    iv9Latin:
      "Mulier filium in bracchiis tenet quasi lactans; imago in cornu arietis inciditur et ramentis eiusdem cornus suffitur. Abrine dominus vocatur. Pastores ea utuntur, ut grex multiplicetur. Haec una ex paucis imaginibus est quae nemini nocent.",
    iv9Zh:
      "一位女子把孩子抱在怀里，像在哺乳：图像刻在公羊的角上，熏同一只角刮下的碎屑；本宿之主名叫 Abrine。牧人用它求畜群增多。书中伤人的图像很多，这一幅并不害人，列入风险的是动物材料和燃烧时的烟火。",
  },
  {
    i4Latin:
      "Vicesima quinta mansio, Caadalhacbia, ab Aquarii gradibus VIII, minutis XXXIV, secundis XVII ad eiusdem signi gradus XXI, minuta XXV, secunda XLIII consistit. Urbes obsidentur, hostibus nocetur et ultio de iis petitur; coniuges separantur, membra hominis quasi vinculo tenentur, captivi custodiuntur. Duo opera utilia sunt: nuntii celeriter eunt et redeunt, aedificia firma stant.",
    i4Zh: "第二十五宿 Caadalhacbia，自水瓶座 8°34′17″ 至 21°25′43″。书中列出围攻城镇、使敌人受损、向他们复仇，又列出使夫妻分离、束缚人的肢体、看守俘虏。有益的用途有两项：信使去得快，回得也快；房屋建得牢固。",
    iv9Latin:
      "Vir quasi arborem serens in ligno fici sculpitur et floribus arborum suffitur; Aziel dominus est. Imago in arbore eius loci suspenditur, ut arbores et messes ab omni damno serventur. Caput quartum libri primi alia de hac mansione dicit.",
    iv9Zh:
      "无花果木上刻一个人，正在种树；熏的是树上的花，本宿之主是 Aziel。图像挂在当地的一棵树上，求树木和庄稼不受损害。它与第一卷列出的用途相去很远：那里多是围城和复仇，这里只有果园。",
  },
  {
    i4Latin:
      "Vicesima sexta mansio Almiquedam appellatur; ab Aquarii gradibus XXI, minutis XXV, secundis XLIII ad Piscium gradus IV, minuta XVII, secunda IX extenditur. Homines in ea amore inter se coniunguntur, et viator ad locum quo tendit salvus pervenit. Captivis haec mansio inimica est: in carcere firmiter tenentur et malum patiuntur.",
    i4Zh: "第二十六宿称为 Almiquedam，自水瓶座 21°25′43″ 至双鱼座 4°17′09″。用途一共四项，两两相对。前两项与人为善：使人们相爱，让旅人平安到达要去的地方。后两项都落在俘虏身上：把他们关得更紧，又使他们受苦。",
    iv9Latin:
      "Mulier capillis solutis vas ante se habet, quasi capillos in eo receptura; ex cera alba et masticha fit et bonis odoribus suffitur. Tagriel dominus dicitur. Liber hac imagine amorem alicuius ad petentem trahit, neque quaerit an ille velit.",
    iv9Zh:
      "一位女子披散着头发，面前放一只器皿，像要把头发接住；图像用白蜡和乳香脂做成，熏好闻的香料。本宿之主叫作 Tagriel。书中用它把某个人的爱拉到祈求者身边，没有问过那个人是否愿意，因此列为关系操控。",
  },
  {
    i4Latin:
      "Vicesima septima mansio est Aigarf almuehar, a Piscium gradibus IV, minutis XVII, secundis IX ad eiusdem signi gradus XVII, minuta VIII, secunda XXXIV. Merces, lucrum, messes augentur, infirmitates curantur. Nocentia opera plura sunt: divitiae alienae minuuntur, aedificatio impeditur, nautae in periculum veniunt, captivitas producitur, malum cuilibet infertur.",
    i4Zh: "第二十七宿是 Aigarf almuehar，自双鱼座 4°17′09″ 至 17°08′34″。货物、利润和庄稼在这一宿增多，疾病得到医治。伤人的用途更多一些：减损别人的财物，妨碍建造，使航海的人遇险，延长囚禁，以及随意加害他人。",
    iv9Latin:
      "Vir alatus vas vacuum et perforatum ad os tollit; ex terra rubra fingitur et in igne coquitur. Asa foetida et styrace liquido suffitur; Abliemel dominus est. In balneo absconditur, ut balneum deseratur. Petitionem omittimus.",
    iv9Zh:
      "一个有翅膀的人，把一只空而有孔的器皿举到嘴边：图像用红土塑成，再放进火里烧硬。熏的是阿魏与液体安息香，本宿之主是 Abliemel。书中把它藏进浴室，好让那里荒废，不再有人来洗澡；祈求的话从略。",
  },
  {
    i4Latin:
      "Vicesima octava mansio, Arrexhe, a Piscium gradibus XVII, minutis VIII, secundis XXXIV ad finem eiusdem signi tenditur et orbem complet. Merces et messes augentur, viatores salvi eunt, vir et uxor in pace vivunt. Bello et damno serviunt cetera: urbes obsidentur, loca vastantur, thesauri perduntur, captivi custodiuntur, nautis nocetur.",
    i4Zh: "第二十八宿 Arrexhe，自双鱼座 17°08′34″ 至 30°00′00″，走完黄道一圈。货物与庄稼增多，旅人平安，夫妻和睦。其余的用途属于战事与损害：围攻城镇，毁坏地方，遗失财宝，看守俘虏，伤害航海的人。",
    iv9Latin:
      "Piscis in aere inciditur, et nomen domini, Anuxi, in latere eius scribitur; pelle piscis suffitur. Imago filo ligata in aquam demittitur, ut pisces in eum locum conveniant. Sic piscator facilius eos capit.",
    iv9Zh:
      "铜上刻一条鱼，本宿之主的名字 Anuxi 写在鱼身侧面，熏鱼皮。图像系在线上，放进水里，求鱼群聚到那里，让渔人容易捕捞。投入水中的金属会留在那里，所以这一宿的风险除了捕捞，还记着“水域投放异物”。",
  },
];
