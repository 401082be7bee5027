// Templates and scenes from text files, templates/<name>.json and scenes/<name>.json of a place of
// assets. A file tells a tree of nodes by their names, and what each is and holds:
//
//   {
//     "is": "TrainingUI",                          // the component, or several: ["Grid", "Panel"]
//     "slots": 5,                                  // a field of it
//     "Header": {                                  // a node below, with nodes below it
//       "at": [0, 250],
//       "txtTitle": { "text": "Training", "size": 28 },
//       "btnClose": { "picture": "common/Cross", "at": [380, 0], "click": "OnCloseClick" }
//     },
//     "btnTrain": { "text": "Train", "at": [0, -200], "click": "OnTrainClick" },  // a button
//     "pfbCard": { "from": "SoldierCard", "active": false }  // starts as a copy of a template
//   }
//
// A text may be the key of one: it then follows the language of the game.
//
// Words of every node: is, from, at, size (of a widget in UI units, of a label its letter size, of
// a plain node its scale), turn (degrees), active, layer, tag. All others are fields of its
// components, "Class.field" where two have the same, or nodes below. "text", "picture", "texture"
// and "click" bring the component that they need along. A field that refers to something takes the
// name or path of a node, of another template or of an asset; one that is left out finds the node
// of its own name by itself. A click is bound to the nearest component above that has the handler:
// a function that stands among the HANDLERS of its class.
//
// Below a copy, what has only words such as "at" changes a node of the copy. A new one that is plain
// needs "is": "Node".
//
// Lists of nodes find those named "name1", "name2" and so on. The program "screens" draws any file.
#pragma once

#include "engine/object/Node.h"

class AssetFiles;
class AssetStore;

class TemplateFile {
 public:
  // None when the place has no template of that name. What is wrong in a file gives one log line
  // each, with its place, and the rest works.
  static std::unique_ptr<Node> load(AssetStore& store, const std::string& name);
  static std::vector<std::string> names(const AssetFiles& files);

  // The nodes of a scene of the application, below one that stands in no scene; or none.
  static std::unique_ptr<Node> loadScene(const std::string& name);
  // Makes the scenes of the application's assets known to Scene, in the order of scenes/order.json.
  static void offerScenes();
};
