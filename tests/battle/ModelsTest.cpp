// Buildings and troops are put together by code: each has what its class shows.
#include "battle/units/UnitTemplates.h"
#include "game/buildings/BuildingTemplates.h"
#include "tests/assets/Findings.h"
#include "tests/assets/Unset.h"
#include "tests/battle/Battlefield.h"

namespace {

// Puts up one model of each troop and building that has a template, walks the components below its
// node and gathers the parts of described fields that are unset. Each finding pairs such a part
// with the kinds that lack it. At the end the findings are held against a list of exceptions, each
// with its reason.
struct Models : BaseWithTables {};

TEST_F(Models, HaveAllParts) {
  Findings found;
  for (const auto& member : enumOf<QELObjectID>().members) {
    const auto id = static_cast<QELObjectID>(member.value);
    const bool troop = isTroop(id);
    if (!troop && !member.name.starts_with("BID_") && !member.name.starts_with("TID_")) continue;
    Ref<Node> made;
    if (troop && UnitTemplates::of(id)) {
      made = &deploy(id, {60, 60}).node();
    } else if (!troop && BuildingTemplates::of(id)) {
      if (const auto building = build(id, {20, 20})) made = &building->node();
    }
    if (!made) continue;  // a number without a building
    for (Component* one : made->allBelow<Component>(true)) {
      for (const Field& field : one->type().fields) {
        std::set<std::string> unset;
        const std::string name = field.owner->name + "." + field.name;
        // The cast to void yields the address of the whole object, which can differ from that of
        // its Component base; the field is looked up from there.
        if (field.part) collectUnset(name, *field.type, field.in(dynamic_cast<void*>(one)), unset);
        for (const std::string& part : unset) found.add(part, member.name);
      }
    }
    // Troops share one place and buildings another, so each model is taken away before the next
    // one is put down.
    made->destroyNow();
  }
  found.expectOnly({
      {"AnimControl.*", "the crew of a tower: that shoots, from its own points"},
      {"ClipPlayer.clip*", "has one clip, or several that it plays by name"},
      {"Dragon.extraRenderers", "drawn in one piece"},
      {"JupiterStatue.buildingDestroy", "nothing shows it"},
      {"ObjectAnim.*", "not every kind has levels, a scaffold or something that moves"},
      {"QELBuilding.attackRanageBG", "has no reach"},
      {"QELBuilding.buildingBG", "the picture has its ground"},
      {"QELBuilding.moveArrows", "the ship stays where it is"},
      {"QelPet.PetTowerBase.*", "the tower has neither an eye nor sparks"},
      {"StorageAnim.StorageNumObject", "what it holds is not seen"},
      {"TowerAnim.AttackEffect", "traps have no flash"},
      {"Wall.qk2dAnimBalefiles", "one fire serves all directions"},
  });
}

}  // namespace
