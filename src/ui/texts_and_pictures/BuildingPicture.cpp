/*
 * Empties the root, then looks for a template named after the id and falls back to a single image
 * when there is none. Either way the result is fitted into the given room.
 */
#include "ui/texts_and_pictures/BuildingPicture.h"

#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Image.h"
#include "game/QELUtility.h"

Node* showBuildingPicture(Node& root, QELObjectID id, Vec2 room, int level) {
  for (Node* const old : root.children()) old->destroy();
  const std::string name = enumText(id);
  if (const Node* const made = Resources::load<Node>("PLIXBuildings/PLIX_" + name)) {
    Node* const shown = Node::instantiate(made, &root);
    shown->localPosition({});
    shown->localScale(Vec3::one());
    shown->localScale(QELUtility::GetConstrainBounds(shown, room).scale);
    return shown;
  }
  Image* const shown = Node::create(name, &root)->add<Image>();
  constexpr int highest = 15;  // that looks different
  // Only names that begin with BID_ take a level: level 20 of BID_X asks for BID_X_15, and level 0
  // for BID_X itself.
  shown->picture(level > 0 && name.starts_with("BID_")
                     ? fmt::format("{}_{}", name, std::min(level, highest))
                     : name);
  QELUtility::SetSpritePerfectScale(shown, room);
  return &shown->node();
}
