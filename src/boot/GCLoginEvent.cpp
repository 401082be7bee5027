/*
 * Describes three sns events and the RetData record. The events have sns_uid, device_token_id and
 * an api_name constant in common, and GCLoginEvent lists three further fields. The methods consist
 * of NOT_BUILT() alone.
 */
#include "boot/GCLoginEvent.h"

DESCRIBE(GCLoginEvent, ZVSnsEvent) {
  FIELDS(sns_uid, device_token_id, isloginSuccessd, sns_bind_uid, server_device_id);
  CONSTANTS(api_name);
}

void GCLoginEvent::setData() { NOT_BUILT(); }

void GCLoginEvent::getData() { NOT_BUILT(); }

DESCRIBE(GCLoginAdvEvent, ZVSnsEvent) {
  FIELDS(sns_uid, device_token_id);
  CONSTANTS(api_name);
}

void GCLoginAdvEvent::SetData() { NOT_BUILT(); }

const std::shared_ptr<GCLoginAdvEvent::RetData>& GCLoginAdvEvent::Data() { NOT_BUILT(); }

DESCRIBE(GCLoginAdvEvent::RetData) { FIELDS(state, bind_device_id); }

DESCRIBE(CreateNewGameEvent, ZVSnsEvent) {
  FIELDS(sns_uid, device_token_id);
  CONSTANTS(api_name);
}

void CreateNewGameEvent::setData() { NOT_BUILT(); }
