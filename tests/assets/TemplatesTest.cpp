// The templates that come with the program name classes, fields, handlers and pictures of the game.
#include "engine/object/TemplateFile.h"
#include "engine/store/AssetStore.h"
#include "engine/store/Resources.h"
#include "tests/engine/store/Logged.h"

TEST(Assets, TemplatesFitTheGame) {
  const Logged log;
  for (const std::string& name : TemplateFile::names(Resources::store().files()))
    EXPECT_TRUE(Resources::load<Node>(name)) << name;
  EXPECT_EQ(log.lines, std::vector<std::string>());
}
