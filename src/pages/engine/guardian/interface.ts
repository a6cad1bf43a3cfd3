// filled by guardian's own issue: until then a view without a profile
export function guardianModule(): unknown {
  return { profile: null, profiles: [], sections: {} };
}
