// The bytes of commands, which the game server reads and writes by its own code.
#include "net/link/ZVReflector.h"

#include <gtest/gtest.h>

#include "engine/store/Codecs.h"
#include "net/commands/Ccmd10000.h"
#include "net/commands/Ccmd20000.h"
#include "net/commands/GeneralMessage.h"
#include "net/commands/Scmd10000.h"
#include "net/link/ZVBitConverter.h"
#include "net/link/ZVChatDefs.h"
#include "net/link/ZVLog.h"

using namespace protocol::c2s;
using namespace protocol::s2c;
using ZVChat::ZVBitConverter;
using ZVChat::ZVChatDefs;
using ZVChat::ZVLog;
using ZVChat::ZVReflector;

namespace {

// Turns pairs of hex digits into bytes. A blank moves the index by one and a pair by two, so
// blanks may stand between pairs but not inside one: "2b8e 0001" gives four bytes. A single digit
// left over at the end is dropped.
std::string bytes(std::string_view hex) {
  std::string made;
  for (std::size_t i = 0; i + 1 < hex.size(); i += hex[i] == ' ' ? 1 : 2) {
    if (hex[i] != ' ') {
      made += static_cast<char>(std::stoi(std::string(hex.substr(i, 2)), nullptr, 16));
    }
  }
  return made;
}
std::string sent(const ZVMessage& command) {
  return codec::hex(ZVReflector::Instance()->Serialize(command));
}
// Registers T under the id that a fresh T carries, then decodes from offset 0. ZVMessage is the
// class for ids that nobody registered. The cast gives null if the reflector made an object of
// another class, so callers check the result before they use it.
template <class T>
std::shared_ptr<T> read(const std::string& hex) {
  ZVReflector::Instance()->setMessageType(typeOf<ZVMessage>());
  ZVReflector::Instance()->addRecvType(T().protocol, typeOf<T>());
  int size = 0;
  const auto command = ZVReflector::Instance()->Deserialize(bytes(hex), 0, size);
  return std::dynamic_pointer_cast<T>(command);
}

Scmd10101 oneServer() {
  Scmd10101 list;
  list.a_serverList = Array<ServerList>(1);
  list.a_serverList[0].a_code = 1;
  list.a_serverList[0].b_ip = "ab";
  list.a_serverList[0].c_port = 8888;
  list.a_serverList[0].e_online_num = 5;
  return list;
}

}  // namespace

TEST(ZVReflector, WritesWhatTheServerReads) {
  // The leading size counts its own four bytes and the two of the id: 4 + 2 = 6, and 0x2716 is
  // 10006.
  EXPECT_EQ(sent(Ccmd10006()), "000000062716");

  Ccmd11100 line;
  line.a_message = "hi";
  // A text goes out as a two-byte length and its bytes without a closing zero, here 4 + 2 + 2 + 2
  // = 10 bytes.
  EXPECT_EQ(sent(line), "0000000a2b5c00026869");

  Ccmd10000 login;
  login.a_sn = 1;
  login.b_acc_id = "a1";
  login.c_acc_name = "Bob";
  login.d_tick = "ok";
  EXPECT_EQ(sent(login), "0000001527100001000261310003426f6200026f6b");

  Ccmd20000 report;
  const auto deal = std::make_shared<Ccmd20004>();
  deal->a_gold = 200;
  deal->b_food = -1;
  report.messageList = {deal, std::make_shared<Ccmd10006>()};
  // The commands inside follow one another, each with its own size and id, and no count stands
  // before them. The first takes 14 bytes (0e) and the second 6, so the outer size is 6 + 14 + 6 =
  // 26, or 1a. The -1 travels as ffffffff.
  EXPECT_EQ(sent(report), "0000001a4e200000000e4e24000000c8ffffffff000000062716");
}

TEST(ZVReflector, RecordsCarryTheirSizeWhereThatIsSet) {
  // After the two-byte count 0001 comes the size of the record, 0000000c. It covers the twelve
  // bytes of the fields but not its own four, unlike the size of a whole command. Without it the
  // total falls from 24 to 20.
  EXPECT_EQ(sent(oneServer()), "00000018277500010000000c00010002616222b800000005");
  ZVChatDefs::Instance()->usedPackSize = false;
  EXPECT_EQ(sent(oneServer()), "000000142775000100010002616222b800000005");
  EXPECT_EQ(sent(Scmd10101()), "0000000827750000");
}

TEST(ZVReflector, FieldsTravelInTheOrderOfTheirNames) {
  // The values rise with their place on the wire, 1 to 11, so two fields that changed places would
  // show at once. The order is that of the names: c2_player_rank is read before d_message_id, and
  // z_player_exp before z0_player_title.
  const auto chat = read<Scmd11150>(
      "00000030 2b8e 0001 00000002 000133 000134 0005 000136 000137 00000008 0009 000a 000b");
  ASSERT_TRUE(chat);
  EXPECT_EQ(chat->a_type, 1);
  EXPECT_EQ(chat->b_sendTime, 2);
  EXPECT_EQ(chat->c0_player_id + chat->c1_player_name + chat->d_message_id, "346");
  EXPECT_EQ(chat->c2_player_rank, 5);
  EXPECT_EQ(chat->e_message, "7");
  EXPECT_EQ(chat->z_player_exp, 8);
  EXPECT_EQ(chat->z0_player_title, 9);
  EXPECT_EQ(chat->z1_player_avatar, 10);
  EXPECT_EQ(chat->z2_player_frame, 11);
}

TEST(ZVReflector, SkipsWhatANewerServerAddsToRecords) {
  // The size says 14, but the known fields take only 11 bytes. The three ff bytes must be passed
  // over, or the second record would be read from the wrong place.
  const std::string first = "0000000e 0001 000161 9c40 0000 0005 ffffff";
  const std::string second = "0000000b 0002 000162 0001 0000 0006";
  const auto list = read<Scmd10101>("00000029 2775 0002" + first + second);
  ASSERT_TRUE(list);
  ASSERT_EQ(list->a_serverList.size(), 2);
  // 9c40 is 40000, more than a signed 16-bit number can hold; Port() has to give it as a positive
  // number.
  EXPECT_EQ(list->a_serverList[0].Port(), 40000);
  EXPECT_EQ(list->a_serverList[1].b_ip, "b");
  EXPECT_EQ(list->a_serverList[1].e_online_num, 6);
}

TEST(ZVReflector, AnUnknownIdComesAsAPlainCommand) {
  const auto plain = read<ZVMessage>("00000008 7fff 1234");
  ASSERT_TRUE(plain);
  EXPECT_EQ(plain->protocol, 0x7fff);
  // The buffer keeps the whole command with its size and id, not just the bytes after them.
  EXPECT_EQ(plain->buffer, bytes("00000008 7fff 1234"));
}

TEST(ZVReflector, NeverReadsBehindTheEnd) {
  for (const char* text : {"00000006 2b8e",                          // no fields at all
                           "00000010 2b8e 0001 00000002 0009 3132",  // a text that is too long
                           "0000000e 2b8e 0001 00000002 ffff"}) {    // one of negative length
    EXPECT_THROW(read<Scmd11150>(text), std::out_of_range) << text;
  }
  // The first two lists have a wrong count, 32767 and -1. The other three have one record whose
  // own size is wrong: far too large, negative, or 2, which is less than its fields need.
  for (const char* list : {"00000008 2775 7fff",  // too many records
                           "00000008 2775 ffff",  // fewer than none
                           "0000000c 2775 0001 7fffffff 0001 000161 0001 0000 0005",
                           "0000000c 2775 0001 ffffffff 0001 000161 0001 0000 0005",
                           "0000000c 2775 0001 00000002 0001 000161 0001 0000 0005"}) {
    EXPECT_THROW(read<Scmd10101>(list), std::out_of_range) << list;
  }
}

TEST(ZVReflector, RefusesWhatFitsNoCommand) {
  Ccmd11100 line;
  line.a_message = std::string(32'767, 'x');
  // 32767 is the largest length that a signed 16-bit number holds. With size, id and text length
  // the command has 32767 + 8 = 32775 bytes; one more character must be refused instead of being
  // written with a negative length.
  EXPECT_EQ(ZVReflector::Instance()->Serialize(line).size(), 32'775u);
  line.a_message += 'x';
  EXPECT_THROW(ZVReflector::Instance()->Serialize(line), std::length_error);
  // The id now belongs to Ccmd10006 while the object is still a Ccmd11100. Its text is still too
  // long as well, so invalid_argument also shows that the class is checked before the text is
  // written.
  line.protocol = 10006;
  ZVReflector::Instance()->addSendType(10006, typeOf<Ccmd10006>());
  EXPECT_THROW(ZVReflector::Instance()->Serialize(line), std::invalid_argument);
}

TEST(ZVReflector, TheFirstClassOfAnIdStays) {
  ZVReflector& codec = *ZVReflector::Instance();
  EXPECT_TRUE(codec.addRecvType(11150, typeOf<Scmd11150>()));
  // A second class for a taken id is refused and reported, and the first one goes on decoding, as
  // the read below shows. Registering the same class again, as read does, changes nothing.
  EXPECT_FALSE(codec.addRecvType(11150, typeOf<Scmd11152>()));
  EXPECT_TRUE(ZVLog::Instance()->ErrStr().ends_with("The key = 11150 exist, please check it!"));
  EXPECT_TRUE(read<Scmd11150>(
      "00000030 2b8e 0001 00000002 000133 000134 0005 000136 000137 00000008 0009 000a 000b"));
  EXPECT_FALSE(codec.setMessageType(typeOf<ServerList>()));
}

TEST(ZVBitConverter, ReadsTruthAndFractions) {
  int size = 0;
  // Offset 1 points at the byte 02, so any value but zero has to count as true, not just 1.
  EXPECT_TRUE(ZVBitConverter::Instance()->deserializeBool(bytes("0002"), 1, size));
  EXPECT_EQ(ZVBitConverter::Instance()->deserializeFloat(bytes("3f800000"), 0, size), 1.0f);
  EXPECT_EQ(ZVBitConverter::Instance()->serializeFloat(1.0f), bytes("3f800000"));
}
