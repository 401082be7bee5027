/*
 * Puts one unit and one building on show and drives their animation controllers from a few
 * numbers. onStart gathers the templates and shows the first pair; the buttons for direction and
 * action only change DirectFlag and ActionFlag, and onFrame passes these to both controllers. The
 * two Next buttons swap the shown object for the following template.
 */
#include "devtools/level_editor/AnimationTest.h"

#include "battle/defences/BallistaAnim.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/buildings/BuildingTemplates.h"
#include "game/objects/QELObject.h"
#include "game/objects/QELObjectID.h"

DESCRIBE(AnimationTest, Component) {
  PARTS(UpgradeLevel, lblActName, lblActDuildName, charPrefab, buildPrefab, animControlScript,
        animControlBuildScript, npcDirect, ActionFlag, DirectFlag, CharFlag, BuildFlag, gb, gbBuild,
        wallDir);
  HANDLERS(OnBtnUClick, OnBtnRUClick, OnBtnRClick, OnBtnRDClick, OnBtnDClick, OnBtnLDClick,
           OnBtnLClick, OnBtnLUClick, OnBtnCClick, OnClickNext, OnClickNextBuild);
}

namespace {

// The model alone, without what it does in the game.
void collect(std::vector<Ref<Node>>& templates, const Node* object, const char* model) {
  // A missing object, a missing model node or a model without an AnimControl adds nothing, so the
  // lists hold only what can be animated.
  Node* const found = object ? object->find(model) : nullptr;
  if (found && found->firstBelow<AnimControl>(true)) templates.emplace_back(found);
}

Ref<Node> put(const std::vector<Ref<Node>>& templates, int i, Vec3 place) {
  // The index is not checked against the list, so a CharFlag or BuildFlag set beforehand has to
  // lie within it.
  return templates.empty() ? nullptr : Node::instantiate(templates[i].get(), place);
}

Ref<AnimControl> controlOf(const Ref<Node>& shown) {
  return shown ? shown->firstBelow<AnimControl>(true) : nullptr;
}

int after(int i, const std::vector<Ref<Node>>& templates) {
  // Wraps around: with three templates 2 is followed by 0. An empty list gives 0 and avoids a
  // division by zero.
  return templates.empty() ? 0 : (i + 1) % static_cast<int>(templates.size());
}

}  // namespace

void AnimationTest::onStart() {
  // Templates that were set beforehand are kept; the game's own are gathered only for an empty
  // list.
  if (charPrefab.empty()) {
    for (int id = firstTroop; id <= lastTroop; ++id) {
      collect(charPrefab, QELUtility::GetArmyPrefab(QELObjectID(id), 1), "Root");
    }
  }
  if (buildPrefab.empty()) {  // only towers with a crew have a controller
    for (int id = BID_ArcherTower; id <= BID_AntiAirTower; ++id) {
      const Ref<QELObject> tower = BuildingTemplates::of(id);
      collect(buildPrefab, tower ? &tower->node() : nullptr, "BuildingRoot");
    }
  }
  ShowUnit();
  ShowBuilding();
}

void AnimationTest::ShowUnit() {
  gb = put(charPrefab, CharFlag, {0, 0, 0});
  animControlScript = controlOf(gb);
  // Cleared for the new object, but the next frame fills it again while DirectFlag is between 0
  // and 7.
  npcDirect = {};
}

void AnimationTest::ShowBuilding() {
  // Two units off on x and z, so that it does not stand inside the unit at the origin.
  gbBuild = put(buildPrefab, BuildFlag, {2, 0, 2});
  // It would let the crew look around.
  if (auto* const crew = gbBuild ? gbBuild->get<BallistaAnim>() : nullptr) crew->enabled(false);
  animControlBuildScript = controlOf(gbBuild);
  npcDirect = {};
}

void AnimationTest::onFrame() {
  // Clockwise from up.
  static const Vec3 directions[] = {{0, 0, 1},  {1, 0, 1},   {1, 0, 0},  {1, 0, -1},
                                    {0, 0, -1}, {-1, 0, -1}, {-1, 0, 0}, {-1, 0, 1}};
  if (DirectFlag >= 0 && DirectFlag < 8) npcDirect = directions[DirectFlag];
  const auto drive = [this](const Ref<AnimControl>& shown, const Ref<Label>& clip) {
    // With nothing shown the label is left alone and keeps its last text.
    if (!shown) return;
    shown->animControlType = AnimationControlType::Normal;  // a crew looks around by itself
    shown->DirectChange(npcDirect.x, npcDirect.y, npcDirect.z);
    shown->ActionChange(AnimationType(ActionFlag), false);
    clip->text(shown->CurrentActName());
  };
  drive(animControlScript, lblActName);
  drive(animControlBuildScript, lblActDuildName);
}

void AnimationTest::OnBtnUClick() { DirectFlag = 0; }

void AnimationTest::OnBtnRUClick() { DirectFlag = 1; }

void AnimationTest::OnBtnRClick() { DirectFlag = 2; }

void AnimationTest::OnBtnRDClick() { DirectFlag = 3; }

void AnimationTest::OnBtnDClick() { DirectFlag = 4; }

void AnimationTest::OnBtnLDClick() { DirectFlag = 5; }

void AnimationTest::OnBtnLClick() { DirectFlag = 6; }

void AnimationTest::OnBtnLUClick() { DirectFlag = 7; }

// Steps through 0 to 3 and back to 0, the four actions listed at ActionFlag.
void AnimationTest::OnBtnCClick() { ActionFlag = (ActionFlag + 1) % 4; }

void AnimationTest::OnClickNext() {
  CharFlag = after(CharFlag, charPrefab);
  // Has to come before ShowUnit, which overwrites gb and with it the hold on the old node.
  if (gb) gb->destroy();
  ShowUnit();
}

void AnimationTest::OnClickNextBuild() {
  BuildFlag = after(BuildFlag, buildPrefab);
  if (gbBuild) gbBuild->destroy();
  ShowBuilding();
}
