/*
 * Carries one request through sending, waiting, retrying and decoding, and passes each step on to
 * the request and its transfer. The owner polls isDone, isError and isTimeout, calls retry while
 * canRetry allows it, and lets update do the actual resending. A merged request goes through the
 * same steps and then hands each member its part of the reply.
 */
#include "net/requests/ZVDataProxy.h"

#include "engine/time/Clock.h"
#include "net/requests/ZVSnsConfig.h"
#include "net/requests/ZVSnsData.h"
#include "net/requests/ZVSnsEvent.h"

using Defs = Sns::ZVSnsDefs;

DESCRIBE(ZVDataProxy) {
  FIELDS(sourceObj);
  CONSTANTS(NOT_READY_TIME);
}

DESCRIBE_ENUM(ZVDataProxy::NetSK) { MEMBERS(None, Retry, WaitRetry, Done); }

static Static<int> session;

ZVDataProxy::ZVDataProxy(const std::shared_ptr<ZVSnsEvent>& source, const ConvertDlg& convert)
    : sourceObj(source), mSession(*session), dlgArgs(convert) {}

void ZVDataProxy::EndSession() { ++*session; }

// Each proxy keeps the session number of its creation, so raising the counter silences all older
// ones at once.
bool ZVDataProxy::IsHeard() const { return mSession == *session; }

ZVSnsData& ZVDataProxy::Data() const { return *sourceObj->snsData; }

bool ZVDataProxy::IsCrucial() const { return sourceObj->isCrucial; }

void ZVDataProxy::requestWWW() {
  mStartSendTime = Clock::realNow();
  if (IsHeard()) encode();  // else it carries its own session already
  dlgArgs(*Data().sendData);
  // Runs before the body is built, so what the request or its members change here still travels.
  BeforeSent();
  Data().requestWWW(static_cast<int>(CurTimeout()));
  OnSent();
}

void ZVDataProxy::encode() {
  Data().encode();
  sourceObj->encode();
  mApi = Data().sendData->get(Defs::NET_API).text();
}

void ZVDataProxy::BeforeSent() {
  if (mTellsMembers) {
    for (const std::shared_ptr<ZVDataProxy>& member : mCachedMsgs) member->BeforeSent();
  }
  sourceObj->BeforeSent();
}

void ZVDataProxy::OnSent() {
  if (mTellsMembers) {
    for (const std::shared_ptr<ZVDataProxy>& member : mCachedMsgs) member->OnSent();
  }
  sourceObj->OnSent();
}

void ZVDataProxy::OnReceived() { sourceObj->OnReceived(); }

void ZVDataProxy::GiveBack() {
  sourceObj->GiveBack();
  for (const std::shared_ptr<ZVDataProxy>& member : mCachedMsgs) member->GiveBack();
}

float ZVDataProxy::CurTimeout() const {
  const std::vector<float>& steps = ZVSnsConfig::Instance()->timeouts;
  // Later attempts get more time: with 5, 10 and 15 the first waits 5 seconds, the second 10, and
  // all from the third on 15.
  return steps.at(std::min<std::size_t>(mRetryTimes, steps.size() - 1));
}

bool ZVDataProxy::isTimeout() const {
  // A request that was never sent has a negative start time and cannot time out; one that waits
  // for its retry has no attempt running.
  return mState != NetSK::WaitRetry && mStartSendTime >= 0 &&
         Clock::realNow() - mStartSendTime >= CurTimeout();
}

bool ZVDataProxy::isDone() const { return mState != NetSK::WaitRetry && Data().isDone(); }

bool ZVDataProxy::isError() {
  if (!Data().isError()) return false;
  // From the first transport error on, more retries are allowed: with 3 and 2, five instead of
  // three.
  mErrorTimes = ZVSnsConfig::Instance()->errorTimes;
  return true;
}

bool ZVDataProxy::canRetry() const {
  return mRetryTimes < mErrorTimes + ZVSnsConfig::Instance()->retryTimes;
}

void ZVDataProxy::retry() {
  ++mRetryTimes;
  // Nothing is sent yet. Until update does so, the old transfer counts neither as done nor as
  // timed out.
  mState = NetSK::WaitRetry;
  sourceObj->OnRetry(mRetryTimes);
}

void ZVDataProxy::update() {
  const double waited = Clock::realNow() - mStartSendTime;
  // The interval counts from the last sending, not from the failure: with 5 seconds, a request
  // that failed after 1 waits about 4 more.
  if (mState != NetSK::WaitRetry || waited <= ZVSnsConfig::Instance()->sMinRetryInterval) return;
  Data().retry(static_cast<int>(CurTimeout()));
  mStartSendTime = Clock::realNow();
  // Only means that the retry is out; isDone and isTimeout look at the transfer again.
  mState = NetSK::Done;
}

void ZVDataProxy::setTimeout() {
  mGivenUp = true;
  Data().codeErr = Defs::TIMEOUT_ERR;
  Data().strErr = Defs::NET_TIMEOUT;
  // Whoever reads the reply finds a map with a code, as after any other failure.
  Data().recvData = std::make_shared<JsonMap>(
      JsonMap{{Defs::NET_CODE, Defs::TIMEOUT_ERR}, {Defs::NET_ERROR, Defs::NET_TIMEOUT}});
}

void ZVDataProxy::decode() {
  if (mGivenUp) return;
  Data().decode();
  sourceObj->decode();
}

void ZVDataProxy::DecodeMultiData(const std::shared_ptr<JsonMap>& data) {
  Data().DecodeMultiData(data);
  sourceObj->decode();
}

void ZVDataProxy::SetCachedMessages(const std::vector<std::shared_ptr<ZVDataProxy>>& members,
                                    const MemberDlg& dlg) {
  mCachedMsgs = members;
  mCachedDlg = dlg;
  mIsMulti = true;
}

void ZVDataProxy::DoMultiProxy() {
  for (const std::shared_ptr<ZVDataProxy>& member : mCachedMsgs) {
    // The name is filled in by encode, so members must have been encoded by now. A member without
    // a part in the reply gets null, which ZVSnsData::DecodeMultiData turns into an error.
    mCachedDlg(*member, GetApiData(member->Api()));
  }
}

std::shared_ptr<JsonMap> ZVDataProxy::GetApiData(const std::string& api) const {
  const Value results = Data().recvData->get(Defs::NET_Results);
  const Value reply = results.map() ? results.map()->get(api) : Value();
  return reply.map() ? *reply.get<Value::Map>() : nullptr;
}
