/*
 * Fills a list with one entry for each configured object id, and creates that object in the active
 * scene when its entry is clicked. DebugBuildMain copies the entry prefab and calls Init on each
 * copy, which stores the id that OnClick needs later.
 */
#include "devtools/level_editor/DebugBuildMain.h"

#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/texts_and_pictures/BuildingPicture.h"

using ZVTools::ZVGdb;

DESCRIBE(DebugBuild, Component) {
  PARTS(mObjectID, m_Label);
  HANDLERS(OnClick);
}

// The key of its name; none when no table knows it.
static std::optional<std::string> nameOf(QELObjectID id) {
  const auto key = [](const auto& row) { return row ? std::optional(row->name) : std::nullopt; };
  auto* const others = Conf::DecorationNaturalConfManager::Instance();
  // Both bounds are exclusive, so the Begin and End marks themselves, like all other ids, are
  // looked up among the buildings.
  if (id > DID_DecorationBegin && id < DID_DecorationEnd) return key(others->GetDecorationData(id));
  if (id > NID_NaturalBegin && id < NID_NaturalEnd) return key(others->GetNaturalData(id));
  return key(Conf::BuildingConfManager::Instance()->GetData(id));
}

void DebugBuild::Init(QELObjectID objectId) {
  mObjectID = objectId;
  const std::string name = enumText(objectId);
  // The model is found by the enumerator's text, so renaming an enumerator or a prefab leads to
  // the picture below instead.
  if (const Node* const model = Resources::load<Node>("PLIXBuildings/PLIX_" + name)) {
    Node* const shown = Node::instantiate(model, &node());
    shown->localPosition({0, 0, -0.3f});
    shown->localScale(Vec3::one() * 0.3f);
  } else {
    ZVGdb::W("Cannot find prefab for PLIX_" + name);
    Node* const picture = Node::create("Picture", &node());
    picture->localPosition({0, 9});
    showBuildingPicture(*picture, objectId, {60, 46});
  }
  const auto key = nameOf(objectId);
  // Without a table row the label shows the enumerator's text.
  m_Label->text(key ? Conf::LangMappingKeys::GetString(*key) : name);
}

void DebugBuild::OnClick() {
  ZVGdb::L(enumText(mObjectID));
  QELCamera::ActiveScene()->OnCreate(mObjectID, QELCamera::instance()->GetCenter());
}

DESCRIBE(DebugBuildMain, Component) { PARTS(debugBuildPrefab, parent, items); }

void DebugBuildMain::onStart() {
  for (const QELObjectID id : items) {
    Node* const view = Node::instantiate(debugBuildPrefab.get(), &parent->node());
    view->localScale(Vec3::one());
    // Makes the copy visible even if the prefab is kept inactive.
    view->active(true);
    Ref(view->get<DebugBuild>())->Init(id);
  }
  // Once at the end, when all entries are in place.
  parent->layout();
}
