/** SHA-256 of each file; `node --import tsx workshop/digests/mansions.ts` renews them. */
export const DIGESTS = {
  "content/mansions/passages.ts": "655D56864D02480545579F128788AC49EF9A6AD8416BF8CDD43DD2EE17AC178E",
  "content/mansions/lessons/lesson-2.ts": "6E719917CFA6FC128E385B4F5BA0DCD03F5204432A12B200BDA6BE7AFD31110C",
  "content/mansions/lessons/lesson-3.ts": "CB85AF02E36680C8B0485D7C036A155001DB7985549C5E931CB01D2CAB243944",
  "content/mansions/lessons/lesson-4.ts": "A782275AC0448C87DA52D7EE0584D235715BC14398EA57086494CA25D9B37F7F",
  "content/mansions/lessons/lesson-5.ts": "DF8EF665F3BB43541105653CB8C55E7AAD241A4189AFC0DCFD2AA514592B51ED",
  "content/mansions/lessons/lesson-6.ts": "066A09DEEEF6B01B69125A310320F73AD09A9954F6272B3B3583BCB201C988DD",
  "site/engine/assets/lunar-mansions/moon-planetary-figure-original.png":
    "A36006D38EA44B7CF9A4C3DF5939A8CB53E10E8197D58A9C609493EE418E2D4B",
  "site/engine/assets/lunar-mansions/moon-planetary-figure-gold.png":
    "BC9607898CBC731AF96CC1412EA75300A91586F09773537A7E0937E3DB841650",
} as const;
