/*
 * Describes the data of one exchange, with what is sent, what is received and the error code and
 * text, and defines its methods. Two derived types differ from the base only in their own
 * NewRequest(). Each body is NOT_BUILT() alone.
 */
#include "net/ZVSnsData.h"

DESCRIBE(UTRefer) { FIELDS(snsU, snsT); }

DESCRIBE(ZVSnsData) { FIELDS(sendData, recvData, isLogin, codeErr, strErr, msgDelta); }

bool ZVSnsData::isDone() const { NOT_BUILT(); }

bool ZVSnsData::isError() const { NOT_BUILT(); }

void ZVSnsData::reset() { NOT_BUILT(); }

void ZVSnsData::retry(int /*timeout*/) { NOT_BUILT(); }

void ZVSnsData::requestWWW(int /*timeout*/) { NOT_BUILT(); }

void ZVSnsData::encode() { NOT_BUILT(); }

void ZVSnsData::decode() { NOT_BUILT(); }

void ZVSnsData::DecodeMultiData(const std::shared_ptr<JsonMap>& /*data*/) { NOT_BUILT(); }

void ZVSnsData::checkNetError() { NOT_BUILT(); }

std::shared_ptr<Form> ZVSnsData::getSendForm() const { NOT_BUILT(); }

std::shared_ptr<JsonMap> ZVSnsData::getJsonData(const std::string& /*text*/) { NOT_BUILT(); }

std::shared_ptr<WebRequest> ZVSnsData::NewRequest(int /*timeout*/) const { NOT_BUILT(); }

void ZVSnsData::TakeSession() { NOT_BUILT(); }

DESCRIBE(ZVSnsWebData, ZVSnsData) {}

// Keeps the parameters, constness and return type of ZVSnsData::NewRequest(), as an override would
// need.
std::shared_ptr<WebRequest> ZVSnsWebData::NewRequest(int /*timeout*/) const { NOT_BUILT(); }

DESCRIBE(ZVSnsBriskoData, ZVSnsData) {}

std::shared_ptr<WebRequest> ZVSnsBriskoData::NewRequest(int /*timeout*/) const { NOT_BUILT(); }
