/*
 * Turns a world chat record into a visible line. SetChatMessage fills in the sender and the
 * alliance, takes the ladder level out of the text and passes the rest to ShowText, which treats
 * it by kind of horn. Recruiting lines also carry a count, which is cut out and, under conditions,
 * stored in the shared player data.
 */
#include "unmade/social/chat/NewWorldMsgChat.h"

#include "api/messages/SendHornEvent.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/commands/Scmd10000.h"
#include "social/chat/ChatLine.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/windows/QuvUIUtility.h"

namespace {

constexpr std::string_view levelMark = "*[ul]*", countMark = "==|", countEnd = "|==";

int numberIn(std::string_view text) {
  int number = 0;
  // Text that does not parse gives 0, the same number that a line without marks gets.
  return text::parse(text, number) ? number : 0;
}

// "==|5|==" with any number of digits; where it begins, and how long it is.
std::pair<std::size_t, std::size_t> countIn(std::string_view text) {
  // A start mark without digits and an end mark behind it is passed over: in "==|x==|7|==" the
  // match begins at 4 and is 7 long.
  for (std::size_t at = text.find(countMark); at != text.npos; at = text.find(countMark, at + 1)) {
    std::size_t end = at + countMark.size();
    while (end < text.size() && text[end] >= '0' && text[end] <= '9') ++end;
    if (text.substr(end).starts_with(countEnd)) return {at, end + countEnd.size() - at};
  }
  return {text.npos, 0};
}

}  // namespace

DESCRIBE(NewWorldMsgChat, NewMsgBase) { PARTS(lblMessage, ladderBg, ladderLv); }

// Two marks enclose the sender's level on the ladder. A single one ends the text, unless it stands
// right behind the count of a recruiting line.
NewWorldMsgChat::Marked NewWorldMsgChat::withoutLevel(const std::string& text) {
  const std::size_t first = text.find(levelMark);
  if (first == text.npos) return {text, 0};
  const std::string before = text.substr(0, first);
  const std::string behind = text.substr(first + levelMark.size());
  const std::size_t second = behind.find(levelMark);
  if (second != behind.npos) {
    // "Hi*[ul]*12*[ul]* all" becomes "Hi all" with the number 12.
    return {before + behind.substr(second + levelMark.size()), numberIn(behind.substr(0, second))};
  }
  // In "==|5|==*[ul]*Join" the count is 7 long and the mark stands at 7, so "Join" stays. In
  // "Hello*[ul]*x" only "Hello" is left.
  return {first == countIn(text).second ? before + behind : before, 0};
}

NewWorldMsgChat::Marked NewWorldMsgChat::withoutCount(std::string text) {
  const auto [first, length] = countIn(text);
  if (length == 0) return {text, 0};
  const std::size_t digits = length - countMark.size() - countEnd.size();
  const int count = numberIn(text.substr(first + countMark.size(), digits));
  // The number comes from the first count, but the loop erases the later ones too, so
  // "==|1|==a==|2|==" gives "a" and 1.
  for (auto found = countIn(text); found.second; found = countIn(text)) {
    text.erase(found.first, found.second);
  }
  return {text, count};
}

void NewWorldMsgChat::SetChatMessage(const std::shared_ptr<protocol::s2c::Scmd31001>& record) {
  WData = record;
  setPlayerInfo(record->d_uid, record->e_name, record->i1_rank);
  // The literal name "undefined" stands for a sender without an alliance; the name and job are
  // then blanked and the icon is hidden.
  const bool hasAlliance = record->h_guild_name != "undefined";
  lblEmpireName->text(hasAlliance ? record->h_guild_name : "");
  if (!hasAlliance) lblJob->text("");
  empireIcon->node().active(hasAlliance);
  empireIcon->picture(QuvUIUtility::cBannerPrefix + std::to_string(record->i0_guild_flag));
  // The level has to go first: the rule for a single mark needs the count still in the text, and
  // ShowText removes it later.
  const Marked line = withoutLevel(record->j_message);
  SetLadderIcons(ladderBg.get(), ladderLv.get(), line.number);
  ShowText(*record, line.text);
  TimeStamp = record->i2_sendTime;
  UpdateTime();
  FitText(*lblMessage);
  FadeIn();
}

void NewWorldMsgChat::ShowText(const protocol::s2c::Scmd31001& record, const std::string& text) {
  using Horn = SendHornEvent::HornType;
  PlayerData& player = ::player();
  const auto kind = static_cast<Horn>(record.a_type);
  if (kind == Horn::worldHorn) {
    lblMessage->lineLimit = 2;
    lblMessage->text(text);
  } else if (kind == Horn::RecruitInvite || kind == Horn::RecruitAsk) {
    const Marked post = withoutCount(text);
    lblMessage->lineLimit = 3;
    lblMessage->text(post.text);
    // An invitation updates the player's number only if it comes from the player's own alliance; a
    // request further down must come from the player, whatever the case of the id's letters.
    if (kind == Horn::RecruitInvite && ChatLine::isOwnAlliance(record.g_guild_id)) {
      player.FreeRecruitNumber = post.number;
    }
    if (kind == Horn::RecruitAsk && text::equalsIgnoringCase(PlayerID, player.GUID)) {
      player.FreeAskNumber = post.number;
    }
  } else {
    lblMessage->text(ChatLine::readable(text, true));
  }
}
