/*
 * Defines the proxy that stands for one ZVSnsEvent on its way through sending, receiving and
 * retrying. Its methods cover timeouts, retries, encoding and decoding, and a group of proxies can
 * be handed to one of them. Each body is NOT_BUILT() alone.
 */
#include "net/ZVDataProxy.h"

DESCRIBE(ZVDataProxy) {
  FIELDS(sourceObj);
  CONSTANTS(NOT_READY_TIME);
}

ZVDataProxy::ZVDataProxy(const std::shared_ptr<ZVSnsEvent>& /*source*/,
                         const ConvertDlg& /*convert*/) {
  NOT_BUILT();
}

void ZVDataProxy::update() { NOT_BUILT(); }

float ZVDataProxy::CurTimeout() const { NOT_BUILT(); }

bool ZVDataProxy::isTimeout() const { NOT_BUILT(); }

// Not const, unlike isTimeout() and canRetry(), so it cannot be called on a const proxy.
bool ZVDataProxy::isError() { NOT_BUILT(); }

bool ZVDataProxy::canRetry() const { NOT_BUILT(); }

void ZVDataProxy::retry() { NOT_BUILT(); }

void ZVDataProxy::setTimeout() { NOT_BUILT(); }

void ZVDataProxy::readySending() { NOT_BUILT(); }

void ZVDataProxy::requestWWW() { NOT_BUILT(); }

void ZVDataProxy::encode() { NOT_BUILT(); }

void ZVDataProxy::BeforeSent() { NOT_BUILT(); }

void ZVDataProxy::OnSent() { NOT_BUILT(); }

void ZVDataProxy::decode() { NOT_BUILT(); }

void ZVDataProxy::DecodeMultiData(const std::shared_ptr<JsonMap>& /*data*/) { NOT_BUILT(); }

void ZVDataProxy::OnReceived() { NOT_BUILT(); }

// The members are shared pointers to this same class, so they can outlive the caller's vector.
void ZVDataProxy::SetCachedMessages(const std::vector<std::shared_ptr<ZVDataProxy>>& /*members*/,
                                    const MemberDlg& /*dlg*/) {
  NOT_BUILT();
}

void ZVDataProxy::DoMultiProxy() { NOT_BUILT(); }

std::shared_ptr<JsonMap> ZVDataProxy::GetApiData(const std::string& /*api*/) { NOT_BUILT(); }

bool ZVDataProxy::IsCrucial() const { NOT_BUILT(); }

// Gives a changeable reference even through a const proxy.
ZVSnsData& ZVDataProxy::Data() const { NOT_BUILT(); }

DESCRIBE_ENUM(ZVDataProxy::NetSK) { MEMBERS(None, Retry, WaitRetry, Done); }
