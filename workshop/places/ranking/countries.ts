/** The cities that the astro map may recommend, largest first, with the bounds that their numbers of inhabitants keep. */
export interface RankedCountry {
  /**
   * Compared character by character with the country of each gazetteer town, so it has to be
   * written as it is there. With a code that matches no town, every city would depend on the
   * unlisted points, and the first name missing there would end the run with an error. It is also
   * written into each entry as its country code.
   */
  code: string;
  /**
   * For display only: it stands before the city in each label, as in 不丹 · Thimphu, and no town is
   * looked up by it.
   */
  name: string;
  /**
   * Becomes the number of the first city, whatever the gazetteer counts, and no later city may
   * pass it. In a country where it is below 300,000 it is also the ceiling of the lowest class.
   * Sydney has an exact row with the same 5,638,830; this bound would win over a different number
   * there, so the two change together.
   */
  largest: number;
  /**
   * Becomes the number of the last city and is the floor of the class below 300,000. It may not
   * exceed the largest, because the series has to descend from the first rank to the last. With a
   * single city the first rank is also the last and the largest decides, so Port Louis gets its
   * 155,226 from there. Fort William and Tallahassee close their lists and have exact rows that
   * repeat this bound.
   */
  smallest: number;
  /** How many cities have 300,000 and 500,000 inhabitants or more. */
  over300000: number;
  /**
   * Counted from the top of the list and contained in the number above, so it may not be the
   * greater of the two. Australia has 9 and 7: ranks 0 to 6 hold at least 500,000, ranks 7 and 8
   * lie between 300,000 and 499,999, and from rank 9 on the limit is 299,999. Equal numbers, such
   * as 1 and 1 for Sri Lanka, leave the middle class empty. The first and last city take their
   * fixed bounds instead.
   */
  over500000: number;
  /**
   * The position of a name is its rank. Each must equal the main name of a gazetteer town, unless
   * it has an alias or an unlisted point; other names of a town are not tried. A comma after the
   * last name would stay part of it and keep it from being found.
   */
  cities: string;
}

/**
 * The order here is the order of the entries in the ranking file. The class counts are positions,
 * not names: a city added near the top pushes the others down, so in Australia Newcastle would
 * leave the class of 500,000 unless that count rises by one. A city added at the end takes over
 * the smallest number, and the one before it is fitted like the rest.
 */
export const RANKED_COUNTRIES: RankedCountry[] = [
  {
    code: "AU",
    name: "澳大利亚",
    largest: 5638830,
    smallest: 35053,
    over300000: 9,
    over500000: 7,
    cities: `
      Sydney, Melbourne, Brisbane, Perth, Adelaide, Gold Coast, Newcastle, Sunshine Coast, Canberra,
      Hobart, Townsville, Cairns, Toowoomba, Darwin, Ballarat, Bendigo, Launceston, Mackay, Rockhampton,
      Coffs Harbour, Bunbury, Bundaberg, Port Macquarie, Gladstone, Tamworth, Dubbo, Orange, Wodonga,
      Geraldton, Albany`,
  },
  {
    code: "BT",
    name: "不丹",
    largest: 98676,
    smallest: 27658,
    over300000: 0,
    over500000: 0,
    cities: `
      Thimphu, Phuntsholing`,
  },
  {
    code: "CA",
    name: "加拿大",
    largest: 2794356,
    smallest: 72051,
    over300000: 10,
    over500000: 8,
    cities: `
      Toronto, Montréal, Calgary, Ottawa, Edmonton, Winnipeg, Vancouver, Québec, Halifax, London,
      Victoria, Saskatoon, Kitchener, Windsor, Regina, Greater Sudbury, Saguenay, Barrie, Kelowna, Trois-Rivières, Kingston, Sherbrooke, St. John's, Thunder Bay, Sydney, Kamloops, Lethbridge, Chilliwack,
      Red Deer, Niagara Falls, Moncton, Peterborough, Prince George, Sarnia, Sault Ste. Marie`,
  },
  {
    code: "DE",
    name: "德国",
    largest: 3426354,
    smallest: 27115,
    over300000: 14,
    over500000: 12,
    cities: `
      Berlin, Hamburg, Munich, Köln, Frankfurt am Main, Stuttgart, Dortmund, Dresden, Bremen, Nuremberg,
      Hannover, Leipzig, Bielefeld, Mannheim, Kiel, Magdeburg, Freiburg, Erfurt, Rostock, Kassel,
      Saarbrücken, Regensburg, Würzburg, Ulm, Koblenz, Cottbus, Wilhelmshaven, Konstanz, Marburg an der
      Lahn, Rheine, Neubrandenburg, Plauen, Kempten (Allgäu), Görlitz, Passau, Kleve, Rastatt, Goslar,
      Weiden, Coburg, Crailsheim, Uelzen, Schwedt (Oder), Neuburg an der Donau, Rathenow`,
  },
  {
    code: "GB",
    name: "英国",
    largest: 8961989,
    smallest: 15757,
    over300000: 10,
    over500000: 4,
    cities: `
      London, Birmingham, Glasgow, Manchester, Bristol, Belfast, Nottingham, Kingston upon Hull, Swansea,
      Newcastle upon Tyne, Brighton, Southampton, Plymouth, Milton Keynes, Aberdeen, Ipswich, Dundee,
      Saint Peters, Harrogate, Derry, Carlisle, Great Yarmouth, Barrow in Furness, Weymouth, Inverness,
      King's Lynn, Redruth, Colwyn Bay, Tiverton, Aberystwyth, Fort William`,
  },
  {
    code: "JP",
    name: "日本",
    largest: 9733276,
    smallest: 92465,
    over300000: 25,
    over500000: 14,
    cities: `
      Tokyo, Osaka, Nagoya, Sapporo, Fukuoka, Hiroshima, Sendai, Niigata, Hamamatsu, Kumamoto, Okayama,
      Kagoshima, Himeji, Utsunomiya, Ōita, Kanazawa, Shinagawa, Nagasaki, Miyazaki, Takasaki, Nagano,
      Iwaki, Asahikawa, Naha, Akita, Aomori, Morioka, Hakodate, Tokushima, Fuji, Hachinohe, Matsue,
      Yamaguchi, Tottori-shi, Kushiro, Obihiro, Matsusaka, Tsuruoka, Nobeoka, Kitami, Aizu-Wakamatsu,
      Ichinoseki, Iida, Kamisu, Maizuru`,
  },
  {
    code: "KR",
    name: "韩国",
    largest: 10349312,
    smallest: 26463,
    over300000: 9,
    over500000: 5,
    cities: `
      Seoul, Busan, Daegu, Daejeon, Gwangju, Pohang, Jeju City, Wŏnju, Chinju, Gunsan, Gangneung, Andong,
      Seosan, Kosong, Sinan, Cheorwon, Changsu`,
  },
  {
    code: "LK",
    name: "斯里兰卡",
    largest: 648034,
    smallest: 28973,
    over300000: 1,
    over500000: 1,
    cities: `
      Colombo, Jaffna, Kandy, Trincomalee, Kalmunai, Galle, Ambalantota, Anuradhapura, Puttalam, Mannar,
      Mullaittivu`,
  },
  {
    code: "MU",
    name: "毛里求斯",
    largest: 155226,
    smallest: 155226,
    over300000: 0,
    over500000: 0,
    cities: `
      Port Louis`,
  },
  {
    code: "MV",
    name: "马尔代夫",
    largest: 103693,
    smallest: 103693,
    over300000: 0,
    over500000: 0,
    cities: `
      Male`,
  },
  {
    code: "MY",
    name: "马来西亚",
    largest: 1453975,
    smallest: 33478,
    over300000: 14,
    over500000: 8,
    cities: `
      Kuala Lumpur, Johor Bahru, Ipoh, Malacca, Kota Bharu, Kuantan, Kota Kuala Muda, Kota Kinabalu,
      Sandakan, Kuala Terengganu, Kuching, Tawau, Kluang, Miri, Sibu, Bintulu, Lahad Datu, Labuan,
      Keningau, Segamat, Kangar, Temerluh, Sri Aman, Raub, Mukah`,
  },
  {
    code: "NP",
    name: "尼泊尔",
    largest: 1442271,
    smallest: 18317,
    over300000: 3,
    over500000: 2,
    cities: `
      Kathmandu, Pokhara, Bharatpur, Birgañj, Biratnagar, Dhangaḍhi̇̄, Janakpur, Butwāl, Nepalgunj,
      Chari̇̄koṭ, Dipayal, Khā̃dbāri̇̄, Dailekh, Bhadrapur, Dārchulā`,
  },
  {
    code: "NZ",
    name: "新西兰",
    largest: 1547200,
    smallest: 18602,
    over300000: 3,
    over500000: 1,
    cities: `
      Auckland, Christchurch, Wellington, Hamilton, Tauranga, Dunedin, Palmerston North, New Plymouth,
      Hastings, Invercargill, Nelson, Whangarei, Gisborne, Timaru, Taupo, Whakatane`,
  },
  {
    code: "SG",
    name: "新加坡",
    largest: 5638700,
    smallest: 5638700,
    over300000: 1,
    over500000: 1,
    cities: `
      Singapore`,
  },
  {
    code: "US",
    name: "美国",
    largest: 8804190,
    smallest: 201731,
    over300000: 54,
    over500000: 33,
    cities: `
      New York City, Los Angeles, Chicago, Houston, Phoenix, Philadelphia, San Antonio, San Diego, Dallas,
      Jacksonville, San Jose, Austin, Columbus, Charlotte, Indianapolis, Seattle, Denver, Washington,
      Nashville, Oklahoma City, El Paso, Boston, Portland, Detroit, Las Vegas, Memphis, Louisville,
      Albuquerque, Milwaukee, Tucson, Fresno, Sacramento, Atlanta, Miami, Omaha, Raleigh, Kansas City,
      Colorado Springs, Virginia Beach, Tampa, Tulsa, Minneapolis, Wichita, Bakersfield, Cleveland, New
      Orleans, Honolulu, Orlando, Lexington, Riverside, Corpus Christi, Cincinnati, Stockton, Pittsburgh,
      Lincoln, Anchorage, Meads, Greensboro, Madison, St. Louis, Toledo, Reno, Fort Wayne, Buffalo,
      Laredo, Lubbock, Tri-Cities, Boise, Spokane, Baton Rouge, Richmond, Salt Lake City, Huntsville, Des
      Moines, Rochester, Oxnard, Columbus, Little Rock, Fayetteville, Tallahassee`,
  },
];
