// Chat messages, whose text is JSON of the class that their type names.
#include "net/commands/Scmd30010.h"

#include <gtest/gtest.h>

using protocol::s2c::Scmd30010;

namespace {

// The fields are set directly, so no frame is parsed: a_type alone picks the class and b_message
// is then read into it. The result is a pointer to the base class and is null for a type without a
// class, which is why the callers cast and test it.
std::shared_ptr<Scmd30010::NewGeneralMessage> read(int type, const std::string& text) {
  Scmd30010 command;
  command.a_type = static_cast<std::int16_t>(type);
  command.b_message = text;
  return command.GetMessageData();
}

struct Watcher : Object, Gof::IQelObserver {
  Watcher() = default;
  void OnDataChanged() override { ++changes; }
  int changes = 0;
};

}  // namespace

TEST(Scmd30010, TheTypeNamesTheClass) {
  const auto invite = std::dynamic_pointer_cast<Scmd30010::NewInviteMessage>(
      read(102, R"({"id": "m7", "type": 102, "player_info": {"nickname": "Bob", "avatar": 3},
                    "message_body": {"bugle_remain": 4, "message": "join us"}})"));
  ASSERT_TRUE(invite);
  EXPECT_EQ(invite->id, "m7");
  EXPECT_EQ(invite->player_info.nickname, "Bob");
  EXPECT_EQ(invite->player_info.avatar, 3);
  EXPECT_EQ(invite->message_body.bugle_remain, 4);
  EXPECT_EQ(invite->message_body.message, "join us");

  // Type 101 gives the same class as 102. Text that is not JSON still gives an object of the class
  // that the type names, here with type 7, so a caller cannot tell from the pointer whether the
  // text could be read.
  EXPECT_TRUE(std::dynamic_pointer_cast<Scmd30010::NewInviteMessage>(read(101, "{}")));
  EXPECT_TRUE(std::dynamic_pointer_cast<Scmd30010::NewWorldMessage>(read(7, "broken")));
  for (const int type : {0, 6, -1}) EXPECT_FALSE(read(type, "{}")) << type;
}

TEST(Scmd30010, GiftsStandBehindOneAnotherUntilAllAreTaken) {
  const auto gift = std::dynamic_pointer_cast<Scmd30010::HornGiftMessage>(read(
      104,
      R"({"message_body": {"current": 1, "max": 3, "itemcode": "gift_012", "message": "!"}})"));
  ASSERT_TRUE(gift);
  EXPECT_EQ(gift->message_body.message, "!");
  EXPECT_EQ(gift->DisplayOrder(), 13);
  // Changing itemcode afterwards leaves the order at 13. It falls to -1 only when current reaches
  // max, here 3 of 3.
  gift->message_body.itemcode = "gift_020";
  EXPECT_EQ(gift->DisplayOrder(), 13);
  gift->message_body.current = 3;
  EXPECT_EQ(gift->DisplayOrder(), -1);
}

TEST(Scmd30010, TellsOfHelpThatHasCome) {
  const auto request = read(11, R"({"message_body": {"current": 1, "max": 5}})");
  Watcher watcher;
  request->Observer()->AddObserver(&watcher);
  // Equal counts are no news, and a message of another type is ignored. Only the step of current
  // from 1 to 2 reaches the watcher, and it does so once.
  request->UpdateMessage(read(11, R"({"message_body": {"current": 1, "max": 5}})"));
  request->UpdateMessage(read(7, "{}"));
  EXPECT_EQ(watcher.changes, 0);
  request->UpdateMessage(read(11, R"({"message_body": {"current": 2, "max": 5}})"));
  EXPECT_EQ(watcher.changes, 1);
}
