// Screens that nobody has drawn yet. The description of a class tells what its template must hold:
// its PARTS become labels, pictures, bars, lists and further templates, each under the name or at
// the path where code looks for it, and its click handlers become captioned buttons, all in a
// titled frame that scrolls when it is long. A template file then refines that by name.
//
// Parts whose names begin with "pfb", or hold "Prefab" or "Template", are copied by the class: they
// stand ready and hidden. Handlers that report something ("OnDataChanged") get no button. A class
// that is a part of many screens, such as the game's own check box, may have a template
// parts/<class>: then each of them is a copy of that, with its own caption.
#pragma once

#include "engine/object/Node.h"

// Of a class whose templates stand in the scene, not on a screen: they show the picture of their
// own name, on the first node that code looks for by path, with a collider around it. A model is a
// template whose nodes are copied into each, for all that such objects have in common.
struct StandsInScene {
  std::string model;
};

// Of a class that lays out or lists cards below its node, as a Grid does.
struct HoldsCards {
  bool centred = false;  // its origin is the middle of the first line, not the first cell
  bool scrolls = false;  // it stands on the scroll panel itself
};

class DerivedTemplate {
 public:
  // Adds the component, and everything that it needs, to an empty node. What a template file says
  // of a part counts before the parts are laid out: "text", "size", "at", and the count of a list.
  static void build(Node& node, const Type& component, const ValueMap& refinement = {});

  // Lets the empty references of a component find the nodes below it that bear their names; lists
  // find "name1", "name2" and so on.
  static void bindParts(Component& component);

  // Whether a handler is a wish of the player: others tell of something ("OnDataReceived").
  static bool isForPlayers(const Function& handler);

  // "OnCloseClick" reads "Close", "txtLeftTime" reads "Left time". The words to drop or to write
  // out are in captions.json.
  static std::string caption(std::string_view name);
};
