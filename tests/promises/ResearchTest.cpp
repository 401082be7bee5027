// What the laboratory promises of the next level of troops and spells.
#include "base/scene/BuildSceneManager.h"
#include "base/training/Laboratory.h"
#include "base_ui/research/ResearchUI.h"
#include "battle/units/AttackComponent.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/units/MagicConfManager.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "game/player/Resource.h"
#include "game/scenes/QuvGameManager.h"
#include "tests/promises/Promises.h"

namespace {

// In a battle: of a troop its first deed, of a spell all that it does.
struct Deeds {
  double hitPoints = 0, damage = 0, healing = 0, seconds = 0;  // for which a tower is frozen
};

// Puts a tower, a wounded friend and the unit on the field, and reads the deeds from the hit
// points of the first two. Troops start beside the friend, spells at a place of their own.
Deeds deedsOf(QELObjectID kind, int level) {
  const Ref<QELBuilding> tower = Promises::build(BID_ArcherTower, {20, 20}, 1);
  const Ref<QELObject> soldier = Promises::target(AID_Footman, {63, 74});
  // The target has 1'000'000 hit points and no armor, so about 100'000 remain and there is plenty
  // of room for healing. It must come before wounds is read.
  MessageRouter::instance()->SendAttackMessage({.damage = 900'000, .receiver = soldier->uID});
  const bool spell = isSpell(kind);
  const auto record =
      std::make_shared<AvatarData>(kind, level, spell ? MapPos{64, 64} : MapPos{63, 75}, true);
  const Ref<QELObject> unit = QELCamera::ActiveScene()->OnCreate(record);
  Deeds deeds{.hitPoints = double(unit->curHP())};
  const int wounds = soldier->curHP();
  // A troop stops at its first deed, so one blow is measured. A spell runs until it is gone or
  // 1000 frames have passed. Damage and healing are totals since the start, read anew in each
  // frame, while the frozen seconds are added up.
  for (int i = 0; i < 1000 && unit; ++i) {
    FrameLoop::frame(Clock::stepTime());
    deeds.damage = tower->totalHP() - tower->curHP();
    deeds.healing = soldier->curHP() - wounds;
    if (tower->attackComponent()->IsPerfectFroze()) deeds.seconds += Clock::stepTime();
    if (!spell && (deeds.damage > 0 || deeds.healing > 0)) break;
  }
  // Clears the field for the next call, which builds on the same cells. What is already gone is
  // skipped.
  for (const Ref<QELObject>& one : {Ref<QELObject>(tower.get()), soldier, unit})
    if (one) one->node().destroyNow();
  return deeds;
}

int highestLevel(QELObjectID kind) {
  if (isSpell(kind)) return Conf::MagicConfManager::Instance()->GetMaxLevel(kind);
  return Conf::AvatarConfManager::Instance()->GetConf(kind)->upgradeData.highest();
}

// Where to look at what a line promises.
const struct {
  const char* caption;
  // Null means that the caption is known but has nothing to measure; a caption missing from the
  // table stops the test. Under ITT_DAMAGE healing counts as negative, so a unit that heals 40
  // gives -40.
  double (*look)(const Deeds&);
} places[] = {
    {"ITT_HP", [](const Deeds& deeds) { return deeds.hitPoints; }},
    {"ITT_DAMAGE", [](const Deeds& deeds) { return deeds.damage - deeds.healing; }},
    {"ITT_TRAIN_DAMAGE", [](const Deeds& deeds) { return deeds.damage; }},
    {"ITT_TRAIN_HEAL", [](const Deeds& deeds) { return deeds.healing; }},
    {"ITT_TRAIN_TIME", [](const Deeds& deeds) { return deeds.seconds; }},
    {"ITT_TRAININGCOST", nullptr},  // no gain: who is stronger costs more
};

struct Research : Promises {};

TEST_F(Research, BringsWhatTheNextLevelPromises) {
  const Ref<QELBuilding> school = build(BID_Laboratory, {20, 20}, 10);
  auto& laboratory = dynamic_cast<Laboratory&>(*school);
  auto& page = *QuvGameManager::instance()->GetCustomUI<ResearchUI>();
  page.node().active(true);
  page.Init(&laboratory);
  std::map<std::pair<int, int>, std::vector<Promise>> promised;  // by kind and present level
  std::set<QELObjectID> kinds;
  // The kinds are gathered before the page is led elsewhere, and the set drops repeated cards.
  for (const auto* card : page.node().allBelow<ResearchItemCard>())
    kinds.insert(card->ResearchId());
  for (const QELObjectID kind : kinds) {
    // The research is really carried out, so that the page shows the following step next time. The
    // counter relies on each completed research raising the kind by one level.
    for (int level = player().GetSoldierLevel(kind); level < highestLevel(kind); ++level) {
      page.GoTOInfoMenu(kind, RESOURCE_Food, 0);
      promised[{kind, level}] = Promise::on(page);
      page.OnReturnClick();
      laboratory.StartResearch(kind);
      laboratory.CompleteResearch();
    }
  }
  QELCamera::instance()->SetGameMode(MODE_Battle);
  // Changes the row for the level that deedsOf builds, so that the tower outlasts the blows and
  // their damage is not cut off by its end.
  Conf::BuildingConfManager::Instance()->GetUpgradeData(BID_ArcherTower, 1)->hitPoints = 1'000'000;
  for (const auto& [step, promises] : promised) {
    const auto [kind, level] = step;
    // A promise read at level 3 is held against the deeds at levels 3 and 4.
    const Deeds before = deedsOf(QELObjectID(kind), level),
                after = deedsOf(QELObjectID(kind), level + 1);
    for (const Promise& promise : promises) {
      const auto place = std::ranges::find_if(
          places, [&](const auto& one) { return promise.what == textOf(one.caption); });
      ASSERT_NE(place, std::end(places)) << "Nobody looks for \"" << promise.line << '"';
      if (!place->look) continue;
      EXPECT_NEAR(place->look(after) - place->look(before), promise.gain, 0.05)
          << enumText(QELObjectID(kind)) << " level " << level + 1 << " promises \"" << promise.line
          << '"';
    }
  }
  // Counts steps of kind and level, not lines, so a page that offers hardly any cards cannot pass.
  EXPECT_GT(promised.size(), 100);
}

}  // namespace
