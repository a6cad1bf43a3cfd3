/*
 * Turns the flat catalogue into a tree of countries, provinces, cities and districts. Chinese
 * places are hung by the prefixes of their numeric ids, foreign ones by the parts of their labels.
 * The passes over the Chinese divisions must run from the upper level to the lower, because each
 * looks up parents that an earlier pass added. The lists and the maps share the same node objects,
 * and the `parent` links let `profileLocationChain` climb from a place back to its country.
 */
import type { LocationCatalogEntry } from "../../../contract/engine.ts";

/** The catalogue of places as the steps country, province, city and district. */
export type ProfileLocationTree = {
  /** China comes first, also when nothing is known of it */
  countries: ProfileCountryNode[];
  byCountry: Map<string, ProfileCountryNode>;
  byId: Map<string, ProfileLocationNode>;
  byLabel: Map<string, ProfileLocationNode>;
};

export type ProfileCountryNode = {
  code: string;
  key: string;
  name: string;
  label: string;
  short: string;
  provinces: ProfileLocationNode[];
  /**
   * Keyed like the nodes' own `key`: the id for a Chinese province, code and label for a foreign
   * state.
   */
  byProvince: Map<string, ProfileLocationNode>;
};

export type ProfileLocationNode = {
  key: string;
  /** empty for a foreign state: it only groups places, and nobody can be born in it */
  id: string;
  label: string;
  short: string;
  level: "province" | "city" | "county";
  parent: ProfileCountryNode | ProfileLocationNode;
  children: ProfileLocationNode[];
};

const BETWEEN = " · ";
const centreless = (label: string) => label.replace(/中心$/, "");

/** Every level keeps the catalogue's order. */
export function buildProfileLocationTree(list?: readonly LocationCatalogEntry[]): ProfileLocationTree {
  const china = countryNode("CN", "中国");
  const tree: ProfileLocationTree = {
    countries: [china],
    byCountry: new Map([["CN", china]]),
    byId: new Map(),
    byLabel: new Map(),
  };
  // When two places share a label, the map by label keeps the later one, while the list of
  // siblings holds both.
  const add = (node: ProfileLocationNode) => {
    tree.byId.set(node.id, node);
    tree.byLabel.set(node.label, node);
    siblings(node).push(node);
  };

  const divisions = (list ?? []).filter(({ id }) => /^\d+$/.test(id));
  for (const { id, label } of divisions) {
    if (id.length !== 2) continue;
    const node = placeNode({ id, label, short: label, level: "province", parent: china });
    china.byProvince.set(id, node);
    add(node);
  }
  for (const { id, label } of divisions) {
    // The first two digits name the province: "4401" goes under "44". A city whose province is not
    // in the catalogue is left out.
    const province = id.length === 4 && china.byProvince.get(id.slice(0, 2));
    if (!province) continue;
    add(
      placeNode({
        id,
        label,
        short: profileLocationStripPrefix(label, province.label),
        level: "city",
        parent: province,
      }),
    );
  }
  for (const { id, label } of divisions) {
    const city = tree.byId.get(id.slice(0, 4));
    // A four-digit id would find itself as its own parent here, hence the length test; a two-digit
    // id finds a province, which the level test turns away.
    if (id.length === 4 || city?.level !== "city") continue;
    const short = profileLocationStripPrefix(label, centreless(city.label));
    add(placeNode({ id, label, short, level: "county", parent: city }));
  }
  for (const entry of list ?? []) {
    // A foreign label needs at least two parts, the country first and the place last; others are
    // skipped.
    const names = entry.id?.startsWith("intl:") ? entry.label.split(BETWEEN) : [];
    if (names.length < 2) continue;
    const state = foreignState(tree, entry, names);
    add(
      placeNode({ id: entry.id, label: entry.label, short: centreless(names.at(-1)!), level: "city", parent: state }),
    );
  }
  return tree;
}

function foreignState(tree: ProfileLocationTree, entry: LocationCatalogEntry, names: string[]): ProfileLocationNode {
  const name = names[0]!;
  // Without a country code, the second part of the id serves: "intl:JP:7" gives "JP".
  const code = entry.countryCode || entry.id.split(":")[1] || "INTL";
  let country = tree.byCountry.get(code);
  if (!country) {
    country = countryNode(code, name);
    tree.byCountry.set(code, country);
    tree.countries.push(country);
  }
  // The middle parts name the state: "A · B · C" gives "B". With "A · C" nothing is left between,
  // so the country's name stands in.
  const label = names.slice(1, -1).join(BETWEEN) || name;
  const key = `${code}|${label}`;
  let state = country.byProvince.get(key);
  if (!state) {
    // The empty id would also make an empty key, which the picker uses for its "nothing chosen"
    // option, so the state gets a key of its own.
    state = { ...placeNode({ id: "", label, short: label, level: "province", parent: country }), key };
    country.byProvince.set(key, state);
    country.provinces.push(state);
  }
  return state;
}

function countryNode(code: string, name: string): ProfileCountryNode {
  return { code, key: code, name, label: name, short: name, provinces: [], byProvince: new Map() };
}

function placeNode(place: Omit<ProfileLocationNode, "key" | "children">): ProfileLocationNode {
  return { ...place, key: place.id, children: [] };
}

function siblings({ parent }: ProfileLocationNode): ProfileLocationNode[] {
  // Only country nodes carry `provinces`, so that property tells the two kinds of parent apart.
  return "provinces" in parent ? parent.provinces : parent.children;
}

/** A place's own name, without the name of the place around it. */
function profileLocationStripPrefix(label = "", prefix = ""): string {
  // The separator is part of the match, so a place whose name merely begins with the same
  // characters is not cut.
  const start = prefix + BETWEEN;
  return prefix && label.startsWith(start) ? label.slice(start.length) : label;
}

/** The place and everything around it, the country first. */
export function profileLocationChain(
  node?: ProfileLocationNode | ProfileCountryNode,
): (ProfileCountryNode | ProfileLocationNode)[] {
  if (!node) return [];
  return "parent" in node ? [...profileLocationChain(node.parent), node] : [node];
}
