/** Read over the wand; `El Shaddai` and `Adonai` are the two Hebrew names in it. */
export const WAND_CONSECRATION =
  "点燃已经圣化的乳香，坐定片刻，放下手边的事，让呼吸慢下来，然后诵读圣化祷文：“至高者啊，求你怜悯我，引导我一生的道路；我疲倦时扶住我，我骄傲时提醒我，我看不清路时给我一点光。奉你的圣名伊勒沙代（El Shaddai）与阿多奈（Adonai），求你祝福我手中的这根权杖，将它从寻常之物中分别出来，赐它不可动摇的神圣力量，使它只为良善而举起，不伤害任何生命。愿荣耀、尊贵与感谢都归于你，从起初直到永远。阿们。”";

export const INSTRUMENT_PENDING = "作者精力有限，此处暂无内容，请等待后续补充";
