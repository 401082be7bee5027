/*
 * Calls helpers of QELUtility and compares their results with fixed values: copying fields between
 * records, choosing a class by number, matching targets, reading JSON, fitting pictures, mixing
 * lists and keeping small files. None of the tests loads a game scene. Held and Fresh are records
 * made for them, which describe their fields so that the helpers can find these by name.
 */
#include <gtest/gtest.h>

#include "battle/units/FavoriteTarget.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/widgets/Image.h"
#include "game/QELUtility.h"
#include "game/buildings/BuildingData.h"
#include "net/commands/Scmd30010.h"
#include "tests/engine/store/Logged.h"

namespace {

struct Held {
  int level = 1;
  std::string name = "old";
  std::optional<std::string> note;
  float power = 2;
  double weight = 3;           // no kind that is taken over
  std::vector<int> parts{1};   // nor this one
  static inline int made = 0;  // nor what belongs to no record
  DESCRIBED(Held)
};
// Shares names with Held but differs in some types and values, so a field that is wrongly copied
// shows.
struct Fresh {
  int level = 1;
  std::string name = "old";
  int power = 9;  // another type
  double weight = 9;
  std::vector<int> parts{9};
  int made = 9;
  DESCRIBED(Fresh)
};
DESCRIBE(Held) {
  FIELDS(level, name, note, power, weight, parts);
  STATICS(made);
}
DESCRIBE(Fresh) { FIELDS(level, name, power, weight, parts, made); }

}  // namespace

TEST(ObjectHelpers, TakeOverPlainFieldsThatDiffer) {
  Held held;
  Fresh fresh;
  // level and name are equal, and the fields that do differ are not taken over, so nothing counts
  // as changed.
  EXPECT_FALSE(QELUtility::CloneSameProperties(held, fresh));
  fresh.level = 7;
  EXPECT_TRUE(QELUtility::CloneSameProperties(held, fresh));
  EXPECT_EQ(held.level, 7);
  EXPECT_EQ(held.power, 2);
  EXPECT_EQ(held.weight, 3);
  EXPECT_EQ(held.parts, std::vector<int>{1});
  EXPECT_EQ(Held::made, 0);
  EXPECT_TRUE(QELUtility::CloneSameProperties(held, Held(held)));  // none in both texts counts
  // A note that is none in the source clears the one that is set.
  const Held without;
  held.note = "x";
  EXPECT_TRUE(QELUtility::CloneSameProperties(held, without));
  EXPECT_FALSE(held.note);
  EXPECT_FALSE(QELUtility::CloneSameProperties(held, nullptr));
}

TEST(ObjectHelpers, EachBuildingHasItsRecord) {
  const std::pair<int, const char*> records[] = {{12, "BuildingData"},
                                                 {1, "HutData"},
                                                 {28, "BarracksData"},
                                                 {36, "QelPet.PetTowerData"},
                                                 {754, "TrapTimeData"},
                                                 {750, "BuildingData"},
                                                 {51, "ZVTools.DungeonCastleData"},
                                                 {-1, "BuildingData"}};
  for (const auto& [id, type] : records) {
    // typeOf() is given the object itself and names the record class behind the pointer. The
    // number -1 gets a plain BuildingData instead of null.
    EXPECT_EQ(typeOf(*QELUtility::GetBuildingData(id))->name, type) << id;
  }
}

TEST(ObjectHelpers, UnitsPreferKindsOfTargets) {
  // FTT_Any is no preference, so it does not match 14, which FTT_Defense does.
  const struct {
    FavoriteTarget kind;
    int id;
    bool match;
  } cases[] = {{FTT_Any, 14, false},
               {FTT_Defense, 14, true},
               {FTT_Defense, 21, false},
               {FTT_Resource, 29, true},
               {FTT_Wall, 12, true},
               {FTT_Footman, 202, true},
               {FTT_Titan, 211, true},
               {FTT_Titan, 212, false},
               {FTT_Centaur, 212, true},
               {FTT_Tauren, 213, true},
               {FavoriteTarget{16}, 214, false}};
  for (const auto& [kind, id, match] : cases) {
    EXPECT_EQ(QELUtility::IsFavoriteType(kind, id), match) << kind << " " << id;
  }
  // 526 to 551 are 26 numbers, one for each letter, with both ends included.
  const std::pair<int, bool> letters[] = {{525, false}, {526, true}, {551, true}, {552, false}};
  for (const auto& [id, letter] : letters) EXPECT_EQ(QELUtility::IsLetterDecoration(id), letter);
}

TEST(ObjectHelpers, ChatMessagesBecomeTheirClass) {
  using Command = protocol::s2c::Scmd30010;
  const JsonValue json = VqJson::RuntimeJSON::jsonDecode(
      R"({"id": "7", "player_info": {"nickname": "Ann"}, "message_body": {"current": 2, "max": 5}})");
  // The message type picks the class that the JSON is read into, so the same text serves for 11
  // and 102. The types in the loop below have no class and give null.
  const auto help = std::dynamic_pointer_cast<Command::UnionHelpMessage>(
      QELUtility::GetNewMsgFromJosnData(11, json));
  ASSERT_TRUE(help);
  EXPECT_EQ(help->player_info.nickname, "Ann");
  EXPECT_EQ(help->message_body.max, 5);
  EXPECT_TRUE(std::dynamic_pointer_cast<Command::NewInviteMessage>(
      QELUtility::GetNewMsgFromJosnData(102, json)));
  for (const int type : {0, 2, 6, 106}) {
    EXPECT_FALSE(QELUtility::GetNewMsgFromJosnData(type, json)) << type;
  }
}

TEST(ObjectHelpers, JsonTextsBecomeRecords) {
  EXPECT_EQ(QELUtility::ParseJsonObject<Fresh>(R"({"level": 3})")->level, 3);
  // A list is no object and gives null; below, an object is no list and gives an empty one.
  EXPECT_FALSE(QELUtility::ParseJsonObject<Fresh>("[1]"));
  EXPECT_EQ(QELUtility::ParseJsonArray<std::vector<int>>("[1, 2]"), (std::vector<int>{1, 2}));
  EXPECT_TRUE(QELUtility::ParseJsonArray<std::vector<int>>("{}").empty());
}

TEST(ObjectHelpers, PicturesFitIntoBoxes) {
  const Ref<Atlas> atlas = Atlas::named("fit");
  atlas->add("wide", Texture::create("wide", 200, 50));
  auto* image = Node::create("image")->add<Image>();
  image->atlas = atlas;
  image->picture("wide");
  // The smaller ratio counts: 100 / 200 = 0.5 makes 100 x 25.
  QELUtility::SetSpritePerfectScale(image, 100);
  EXPECT_EQ(image->size(), (Vec2{100, 25}));
  // The picture's own 200 x 50 is measured, not the 100 x 25 just set, and it is not enlarged to
  // fill the box.
  QELUtility::SetSpritePerfectScale(image, {400, 400});
  EXPECT_EQ(image->size(), (Vec2{200, 50}));
  // Here the height decides: 5 / 50 = 0.1 makes 20 x 5.
  QELUtility::SetSpritePerfectScale(image, {100, 5});
  EXPECT_EQ(image->size(), (Vec2{20, 5}));

  Node* card = Node::create("card");
  image->node().parent(card);
  image->size({200, 50});
  // Of 100 / 200 and 100 / 50 the smaller sets the scale for both directions, and depth keeps 1.
  const QELUtility::BoundsRect fitted = QELUtility::GetConstrainBounds(card, {100, 100});
  EXPECT_EQ(fitted.scale, Vec3(0.5f, 0.5f, 1));
  EXPECT_EQ(fitted.positon, Vec3(-25, 0, 0));
}

TEST(ObjectHelpers, MixedListsKeepTheirItems) {
  EXPECT_TRUE(QELUtility::RandomSortList(std::vector<int>{}).empty());
  const std::vector<int> source{1, 2, 3};
  std::map<std::vector<int>, int> orders;
  // 6000 mixes over 6 orders make about 1000 of each. Chance spreads the counts by some 29, so a
  // tolerance of 200 leaves wide room.
  for (int i = 0; i < 6000; ++i) ++orders[QELUtility::RandomSortList(source)];
  ASSERT_EQ(orders.size(), 6u);
  for (const auto& [order, count] : orders) EXPECT_NEAR(count, 1000, 200);
}

TEST(ObjectHelpers, SmallFilesStayInTheirFolder) {
  const Logged expected;
  EXPECT_FALSE(QELUtility::ReadFromDocuments("none"));
  // Only the low byte of the key counts, so 0x105 works like the 5 used below. Each byte is
  // combined with it by exclusive or: 0x61 for the letter a becomes 0x64.
  QELUtility::SaveToDocuments("note", QELUtility::EncryptoString(0x105, "aé"));
  const std::string bytes = QELUtility::ReadFromDocuments("note").value();
  EXPECT_EQ(bytes, "\x64\xC6\xAC");
  EXPECT_EQ(QELUtility::DecryptoString(5, bytes), "aé");
  // This name leads one folder up, into Files::data() itself, where no file may appear.
  QELUtility::SaveToDocuments("../outside", "x");
  EXPECT_FALSE(Files::exists(Files::data() + "/outside"));
}
