#include "api/alliance/GetTopUnionsAwardsDetailEvent.h"

#include "net/requests/Reply.h"
#include "net/requests/ZVSnsProxy.h"

DESCRIBE(GetTopUnionsAwardsDetailEvent, ZVSnsEvent) {
  STATICS(mTopEmpiresAwardsDetail, mTotalCount);
  CONSTANTS(api_name, kApiName);
}

void GetTopUnionsAwardsDetailEvent::Request() {
  if (*mTopEmpiresAwardsDetail || *mLock) return;
  ZVSnsProxy::Instance()->addToSendQueue(std::make_shared<GetTopUnionsAwardsDetailEvent>());
  *mLock = true;
}

void GetTopUnionsAwardsDetailEvent::OnGameReset() { *mLock = false; }

void GetTopUnionsAwardsDetailEvent::decode() {
  ZVSnsEvent::decode();
  *mLock = false;
  const JsonValue reward = CodeErr() == 0 ? partOf(RecvData(), "reward") : JsonValue();
  *mTopEmpiresAwardsDetail = std::make_shared<std::vector<int>>();
  *mTotalCount = -1;
  if (!reward.list()) return;
  // How many members share each kind of award: caesar, praetors, goddess, elders, knights.
  constexpr std::array members = {1, 2, 1, 7, 10};
  *mTotalCount = 0;
  for (const JsonValue& award : *reward.list()) {
    const std::size_t column = (*mTopEmpiresAwardsDetail)->size() % members.size();
    *mTotalCount += jsToInt(award) * members[column];
    (*mTopEmpiresAwardsDetail)->push_back(jsToInt(award));
  }
}
