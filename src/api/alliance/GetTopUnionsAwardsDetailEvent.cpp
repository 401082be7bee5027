/*
 * Gets the award table of the top alliances and keeps it in statics for the rest of the program.
 * Request sends the call, decode fills the table and the total, and the callback then reports the
 * finished operation to the GuildManager.
 */
#include "api/alliance/GetTopUnionsAwardsDetailEvent.h"

#include "alliance/guild/GuildManager.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"

DESCRIBE(GetTopUnionsAwardsDetailEvent, ZVSnsEvent) {
  STATICS(mTopEmpiresAwardsDetail, mTotalCount);
  CONSTANTS(api_name, kApiName);
}

void GetTopUnionsAwardsDetailEvent::Request() {
  static Static<std::weak_ptr<ZVSnsEvent>> asked;
  // Any table stops a new request, even an empty one. The weak pointer lets a pending request be
  // recognized without keeping it alive.
  if (*mTopEmpiresAwardsDetail || isAwaited(*asked)) return;
  const auto request = std::make_shared<GetTopUnionsAwardsDetailEvent>();
  *asked = request;
  askInBackground(Owner::always(), request, [](const auto&) {
    const Ref<GuildManager> alliances = GuildManager::instance();
    if (alliances) {
      alliances->guildOperateCompleteDelegate(GuildOperate::GetTopEmpiresAwardsDetail);
    }
  });
}

void GetTopUnionsAwardsDetailEvent::decode() {
  ZVSnsEvent::decode();
  // An error code is treated like a reply without rewards: the table becomes empty but not null,
  // and the total stays -1.
  const JsonValue reward = CodeErr() == 0 ? partOf(RecvData(), "reward") : JsonValue();
  *mTopEmpiresAwardsDetail = std::make_shared<std::vector<int>>();
  *mTotalCount = -1;
  if (!reward.list()) return;
  // How many members share each kind of award: caesar, praetors, goddess, elders, knights.
  constexpr std::array members = {1, 2, 1, 7, 10};
  *mTotalCount = 0;
  for (const JsonValue& award : *reward.list()) {
    // The size before the push is the index of this award, and the remainder gives its column.
    // First awards of 100, 50 and 30 add 100*1 + 50*2 + 30*1 = 230; the sixth award is back at
    // column 0.
    const std::size_t column = (*mTopEmpiresAwardsDetail)->size() % members.size();
    *mTotalCount += jsToInt(award) * members[column];
    (*mTopEmpiresAwardsDetail)->push_back(jsToInt(award));
  }
}
