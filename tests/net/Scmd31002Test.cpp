// Notices of items that players have won or made.
#include <gtest/gtest.h>

#include "config/items/ItemConfManager.h"
#include "inventory/items/ItemAssets.h"
#include "l10n/LangConfManager.h"
#include "net/commands/Scmd10000.h"
#include "net/requests/ZVSnsProxy.h"

using protocol::s2c::Scmd31002;

TEST(Scmd31002, NamesTheItemAndWhatItMakes) {
  Conf::LangConfManager::SetLanguage(LANGUAGE_ENGLISH, false);
  // The first row names the columns, and the item tables below refer to the rows by id: the item
  // "recipe" has the name A, which reads "Recipe" in English.
  Conf::LangConfManager::Instance()->ParseBuiltInStrings(
      "id\tEN\nITEM_LootHint\t{0} found [{1}]{2}\nITEM_CompoundHint\t{0} made [{1}]{2} +{3}\n"
      "A\tRecipe\nB\tSword\n");
  Conf::ItemConfManager::Instance()->ParseServerConf(ZVSnsProxy::CompressString(R"({
      "cnf_item_compounds": [{"item_code": "recipe", "name": "A", "target_item_code": "sword"}],
      "cnf_item_coins": [{"item_code": "sword", "name": "B"}]})"));
  const auto recipe = Conf::ItemConfManager::Instance()->getItemConfig("recipe");
  ASSERT_TRUE(recipe);
  // The colour is looked up and not written out, so the test holds whatever the palette is. The
  // sword is expected in the recipe's colour as well.
  const std::string color = ItemAssets::Instance()->getQualityColor(*recipe).hex();
  // Type 10 fills ITEM_LootHint and type 11 ITEM_CompoundHint, where {3} is the level 5 and the
  // name is followed by what the recipe makes. A code without a configuration stands for itself in
  // FFFFFF, and type 13 gives no text at all.
  const struct {
    int type;
    std::string item, text;
  } cases[] = {{10, "sword", "Bob found [" + color + "]Sword"},
               {11, "recipe", "Bob made [" + color + "]Recipe(Sword) +5"},
               {10, "unknown", "Bob found [FFFFFF]unknown"},
               {13, "sword", ""}};
  for (const auto& [type, item, text] : cases) {
    Scmd31002 notice;
    notice.a_type = static_cast<std::int16_t>(type);
    notice.b_item_level = 5;
    notice.c_item_code = item;
    notice.d_nickname = "Bob";
    EXPECT_EQ(notice.Message(), text);
  }
}
