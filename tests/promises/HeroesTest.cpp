// What is written on the things that heroes wear, on their stars and skills.
#include "battle/units/AttackComponent.h"
#include "battle/units/Hero.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "config/items/ItemSkillLevelConf.h"
#include "config/items/NewQualityConf.h"
#include "config/items/SkinConf.h"
#include "config/items/SkinConfManager.h"
#include "config/items/SmithingConf.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroItemConfManager.h"
#include "engine/lang/Random.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/layouts/QELDataManager.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/RandomManager.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/bag/UIItemDesc.h"
#include "heroes/data/FollowHeroDecorator.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/PlayerDataExtra.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/data/UIHeroSoulDialogBox.h"
#include "heroes/screens/HeroIcon.h"
#include "heroes/screens/HeroInfoUI.h"
#include "heroes/screens/HeroUI.h"
#include "heroes/screens/UIFollowHeroView.h"
#include "heroes/screens/UISkinDialogView.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemDataManager.h"
#include "inventory/items/SmithData.h"
#include "tests/battle/FieldState.h"
#include "tests/promises/Promises.h"
#include "ui/windows/QuvUIUtility.h"

namespace {

// The item becomes the only thing the hero wears: whatever he wore before is dropped from his
// list. It is the same object that is returned, so later changes to it, as by `forge`, apply to
// what he wears.
std::shared_ptr<Inv::Item> worn(HeroData& hero, const std::string& code, int level) {
  const auto item = ItemDataManager::Instance()->newDefaultItem(code, level);
  item->place = Inv::Item::InTheHero;
  *hero.equipment_list = {item};
  hero.CheckEquipmentValid();
  return item;
}

const Conf::Rows<Conf::EquipmentConf>& equipment() {
  return Conf::ItemConfManager::Instance()->cnf_item_equipments;
}

// The smith has struck it as well as can be, up to a level.
void forge(Inv::Item& item, int level) {
  const auto data = std::make_shared<Inv::SmithData>();
  // Both get the same guid, by which the item finds its strikes in the player's list.
  data->item_guid = item.item_guid = "forged";
  // Level 3 gives the strikes 0, 1 and 2, each at 100 percent; level 0 gives none.
  for (int i = 0; i < level; ++i) {
    const auto strike = std::make_shared<Inv::SmithLevel>();
    strike->smithing_level = i;
    strike->smithing_rate = 100;
    data->smith_levels.push_back(strike);
  }
  player().smithing_item_list = std::make_shared<PlayerData::SmithList>(1, data);
  // Comes last, since the item takes its strikes from the player's list, which has just been
  // replaced.
  item.SetISmithData(PlayerManager::instance()->Player);
}

struct Heroes : Promises {
  void SetUp() override {
    Promises::SetUp();
    for (const auto& [id, hero] : player().heroDict) hero->level = 30;  // may wear everything
  }
};

TEST_F(Heroes, GetWhatIsWrittenOnEquipment) {
  QELCamera::instance()->SetGameMode(MODE_Battle);
  int promises = 0;
  for (const auto& row : equipment()) {
    // What is meant for no particular hero is tried on the Mercenary.
    const auto hero = player().heroDict.get(row->hero == ID_None ? HID_Mercenary : row->hero);
    const auto quality =
        Conf::ItemConfManager::Instance()->GetQualityConf(row->quality, row->is_artifact);
    // Removes what an earlier row has left on him, so that `bare` is his strength without
    // equipment.
    hero->equipment_list->clear();
    auto bare = strengthOf(hero);
    for (int level = 0; level <= quality->max_level; ++level) {
      const auto item = worn(*hero, row->item_code, level);
      // At most five strikes: an item of level 3 gets 3, one of level 8 gets 5.
      forge(*item, std::min(level, 5));
      auto armed = strengthOf(hero);
      for (const Promise& promise :
           Promise::in(QuvUIUtility::GetEquipmentsDesc(item, nullptr, Color::white()))) {
        if (promise.what == textOf("HM_SUB_SKILL")) continue;  // the next test
        ++promises;
        // Both are looked up by the caption of the promise, so a caption that `strengthOf` does
        // not know gives no gain and the test fails.
        EXPECT_NEAR(armed[promise.what] - bare[promise.what], promise.gain, 0.01)
            << QELUtility::GetItemName(item.get()) << " +" << level << " promises \""
            << promise.line << '"';
      }
    }
  }
  EXPECT_GT(promises, 200);
}

// How he attacks a town center: half a minute of it.
std::string attackOf(QELObjectID hero) {
  // Gives the course of the fight as a text, so that two fights can be compared or searched for a
  // name.
  BattleSceneManager& battle = Promises::beginAttackOn(
      {Promises::standing(1, BID_TownCenter, {20, 20}), Promises::standing(2, BID_Barn, {26, 20})});
  battle.military().clear();
  // The hero is the whole army. The army has to be counted and the hero chosen before the press on
  // the map sends him out.
  battle.military()[hero] = 1;
  battle.CalculateArmyCount();
  battle.curArmyID(hero);
  battle.OnPress(nullptr, QELUtility::MapPosToWorldPos({61, 85}, OT_Avatar));
  std::string told;
  // The state is written down at every 25th of 1500 frames, which makes 60 pictures of the fight.
  for (int i = 0; i < 1500; ++i) {
    FrameLoop::frame(Clock::stepTime());
    if (i % 25 == 0) told += FieldState::text();
  }
  return told;
}

// Each level of a skill that an artifact lifts makes another fight.
TEST_F(Heroes, UseTheSkillsOfTheirArtifacts) {
  int skills = 0;
  for (const auto& row : equipment()) {
    const auto lifts = Conf::ItemConfManager::Instance()->GetEquipmentSkillConf(row->item_code, 10);
    // Items that lift no skill have nothing to show here.
    if (!lifts || lifts->skill_affected < 1) continue;
    // Read before the loop below overwrites it in the shared configuration. The loop ends with
    // this very level, so the row is as before when it is done.
    const int highest = lifts->skill_level;
    std::vector<QELObjectID> heroes = row->OtherHeros();
    heroes.push_back(row->MainHero());
    for (const QELObjectID hero : heroes) {
      worn(*player().heroDict.get(hero), row->item_code, 10);
      std::string former;
      for (int skill = 0; skill <= highest; ++skill) {
        lifts->skill_level = skill;
        const std::string attack = attackOf(hero);
        // Each level is compared with the one below it. The first has only an empty text to differ
        // from, so it just has to tell something.
        EXPECT_NE(attack, former) << row->name << " promises " << enumText(hero) << " \"Skill +"
                                  << skill << '"';
        former = attack;
      }
      ++skills;
    }
  }
  EXPECT_GT(skills, 3);
}

// "It adds 12 damage and 120 hit points more."
TEST_F(Heroes, GetWhatTheirNextStarPromises) {
  const std::regex words(R"(adds (\d+) damage and (\d+) hit points? more)");
  // By the hero and the stars he has before the step; the gains are damage first, then hit points.
  std::map<std::pair<QELObjectID, int>, std::pair<int, int>> promised;
  for (const auto& souls : Conf::HeroItemConfManager::Instance()->cnf_item_hero_soul) {
    const auto hero = player().heroDict.get(QELObjectID(souls->hero_id));
    const auto soul = ItemDataManager::Instance()->newDefaultItem(souls->item_code, 0);
    soul->IsSample(false);
    for (hero->star = 0; hero->star < 10; ++hero->star) {
      QuvUI::UIHeroSoulDialogBox::Open(soul, {});
      std::smatch found;
      const std::string text = Scene::all<QuvUI::UIHeroSoulDialogBox>().at(0)->txtPropDesc->text();
      // Without these words no further star is promised, so this hero is finished.
      if (!std::regex_search(text, found, words)) break;
      promised[{QELObjectID(souls->hero_id), hero->star}] = {std::stoi(found[1]),
                                                             std::stoi(found[2])};
    }
    QuvUI::UIHeroSoulDialogBox::Close();
  }
  // The windows come first and the fights after them, so the promises are collected for all heroes
  // before the mode changes.
  QELCamera::instance()->SetGameMode(MODE_Battle);
  EXPECT_GT(promised.size(), 40);
  for (const auto& [step, gain] : promised) {
    const auto hero = player().heroDict.get(step.first);
    // The loop above left another number of stars, so the state before the step is set again.
    hero->star = step.second;
    auto before = strengthOf(hero);
    ++hero->star;
    auto after = strengthOf(hero);
    EXPECT_EQ(after["Attack"] - before["Attack"], gain.first) << enumText(step.first);
    EXPECT_EQ(after["Hit points"] - before["Hit points"], gain.second) << enumText(step.first);
  }
}

TEST_F(Heroes, GetWhatIsWrittenOnSkins) {
  auto& skins = *QuvData::SkinDataManager::Instance();
  std::vector<std::pair<std::shared_ptr<Inv::SkinData>, std::map<std::string, double>>> promised;
  for (const auto& row : Conf::SkinConfManager::Instance()->cnf_item_skins) {
    for (int level = 1; level <= row->max_level; ++level) {
      const auto skin = std::dynamic_pointer_cast<Inv::SkinData>(
          ItemDataManager::Instance()->newDefaultItem(row->item_code, level));
      if (!skin->CanEquip()) continue;
      // Fixed in place of chance, so that these lines are filled too and each run checks the same
      // numbers.
      skin->extra_hp = skin->extra_atk = skin->extra_speed = 10;  // chance may give that
      QuvUI::UISkinDialogView::Open(skin, nullptr);
      const QuvUI::UIItemDesc& page = *Scene::all<QuvUI::UIItemDesc>().at(0);
      // A value stands in two labels, the fixed part and the part by chance. A label without a
      // promise adds nothing.
      const auto sum = [](const Label& one, const Label& other) {
        double all = 0;
        for (const Label* label : {&one, &other})
          for (const Promise& promise : Promise::in(label->text())) all += promise.gain;
        return all;
      };
      promised.push_back({skin,
                          {{"Hit points", sum(*page.txtHp, *page.txtRndHp)},
                           {"Attack", sum(*page.txtAtk, *page.txtRndAtk)},
                           {"Speed", sum(*page.txtSpeed, *page.txtRndSpeed)}}});
      QuvUI::UISkinDialogView::Close();
    }
  }
  EXPECT_GT(promised.size(), 5);
  QELCamera::instance()->SetGameMode(MODE_Battle);
  for (const auto& [skin, gains] : promised) {
    const QELObjectID id = std::dynamic_pointer_cast<Conf::SkinConf>(skin->ItCf())->MainHero();
    const auto hero = player().heroDict.get(id);
    // Measured while no skin is on him, which holds because each skin is removed at the end of its
    // round.
    auto bare = strengthOf(hero);
    skin->place = Inv::Item::InTheHero;
    skin->hero_id = id;
    // Place and hero are filled in before the skin is handed over, so that it arrives as one that
    // he already wears.
    skins.SyncServerSkinList({skin});
    auto dressed = strengthOf(hero);
    for (const auto& [what, gain] : gains) {
      EXPECT_NEAR(dressed[what] - bare[what], gain, 0.001)
          << QELUtility::GetItemName(skin.get()) << " +" << skin->level << ": " << what;
    }
    // Otherwise it would still count in `bare` when the next skin is for the same hero.
    skins.RemoveSkinDataByUid(skin->item_guid);
  }
}

// "Fights with 50%, Attack 98, Health 650"
TEST_F(Heroes, FollowOthersAsStrongAsTheirWindowPromises) {
  player().heroDict.get(HID_Mercenary)->slotIndex = 1;
  const auto& relations = player().FollowDataAdapter()->PlayerExtra();
  const auto window = QuvUI::UIFollowHeroView::Open(QuvGameManager::instance()->heroUI);
  std::map<int, std::pair<int, int>> promised;
  for (auto* icon : window->node().allBelow<HeroIcon>()) {
    // He is the one who is followed, and can't follow himself.
    if (icon->HeroId() == HID_Mercenary) continue;
    icon->OnFollowInfoClick();
    // Hit points first, then attack; the order is used again below.
    promised[icon->HeroId()] = {std::stoi(window->txtFollowHp->text()),
                                std::stoi(window->txtFollowAtk->text())};
  }
  window->OnCloseClick();
  EXPECT_GT(promised.size(), 5);
  QELCamera::instance()->SetGameMode(MODE_Battle);
  for (const auto& [id, strength] : promised) {
    const auto relation = std::make_shared<QuvData::FollowHeroData>();
    relation->master_hero_id = HID_Mercenary;
    relation->follow_hero_id = id;
    // The whole list is replaced, so there is one follower at a time and the former one is gone.
    relations->follow_hero_list =
        std::make_shared<std::vector<std::shared_ptr<QuvData::FollowHeroData>>>(1, relation);
    const std::string name = enumText(QELObjectID(id));
    // The Mercenary alone is sent out. If the follower's name turns up in the text of the fight,
    // he has come along.
    EXPECT_NE(attackOf(HID_Mercenary).find(name), std::string::npos) << name << " doesn't come";
    auto follower = strengthOf(player().heroDict.get(QELObjectID(id)));
    EXPECT_EQ(follower["Hit points"], strength.first) << name;
    EXPECT_GE(follower["Attack"], strength.second) << name;  // a skill for followers counts in full
  }
}

// The first number of a text, and what is added to it.
double sumOf(const Label& value, const Label& more) {
  // "120" and "+15" give 135: the plus is skipped, while a minus is read as part of the number. A
  // label without a number adds 0.
  static const std::regex number(R"(-?\d+(\.\d+)?)");
  double sum = 0;
  for (const Label* label : {&value, &more}) {
    std::smatch found;
    const std::string text = label->text();
    if (std::regex_search(text, found, number)) sum += std::stod(found[0]);
  }
  return sum;
}

// At each level, with what they wear, their stars and the arch of their city.
TEST_F(Heroes, AreAsStrongAsTheirPageSays) {
  // Built before the pages are read, so that its bonus is part of what they say.
  build(BID_Arch, {20, 20}, 5);
  HeroInfoUI& page = *QuvGameManager::instance()->heroUI->get<HeroUI>()->infoUI;
  std::map<std::pair<std::shared_ptr<HeroData>, int>, std::map<std::string, double>> promised;
  for (const auto& [id, hero] : player().heroDict) {
    // Stars and equipment stay on the heroes for the second half of the test; there only the level
    // has to be set again.
    hero->star = 5;
    worn(*hero, equipment().at(0)->item_code, 5);
    for (int level = 1; level <= Conf::HeroConfManager::Instance()->GetMaxLevel(id); ++level) {
      hero->level = level;
      page.Init(id);
      // The page splits each value into a base and what is added, but a fight shows the two
      // together.
      promised[{hero, level}] = {{"Hit points", sumOf(*page.hp, *page.hpAppend)},
                                 {"Attack", sumOf(*page.damage, *page.damageAppend)},
                                 {"Defense", sumOf(*page.armor, *page.armorAppend)},
                                 {"Speed", sumOf(*page.movementValue, *page.movementValueAppend)}};
    }
  }
  EXPECT_GT(promised.size(), 100);
  QELCamera::instance()->SetGameMode(MODE_Battle);
  for (const auto& [step, strength] : promised) {
    step.first->level = step.second;
    auto seen = strengthOf(step.first);
    for (const auto& [what, number] : strength) {
      EXPECT_NEAR(seen[what], number, 0.001) << enumText(QELObjectID(step.first->objectID))
                                             << " level " << step.second << ": " << what;
    }
  }
}

// As hard as their page says, also from a defense post.
TEST_F(Heroes, StrikeWhoStandsBeforeThem) {
  for (const auto& [id, hero] : player().heroDict) {
    // The hero who is tried is the guard of the post, so he fights as a defender here.
    beginAttackOn(
        {standing(1, BID_TownCenter, {26, 20}), standing(2, BID_DefensePost, {20, 22}, id, 1)}, id);
    const Ref<QELObject> soldier = target(AID_Footman, {63, 72});
    const bool struck = FrameLoop::runUntil(
        [&, before = soldier->curHP()]() mutable {
          const int lost = before - soldier->curHP();
          before -= lost;
          return lost == hero->BattleAtk();
        },
        15);
    EXPECT_TRUE(struck) << enumText(id) << " promises damage " << hero->BattleAtk();
  }
}

}  // namespace
