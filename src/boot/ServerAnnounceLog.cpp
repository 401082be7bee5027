/*
 * Describes the announcement window and its data: an AnnounceData lists the notices and a
 * NoticeData holds the fields of one. Loading is a Routine, apart from displaying and clearing.
 */
#include "boot/ServerAnnounceLog.h"

#include "engine/time/Routine.h"

DESCRIBE(ServerAnnounceLog, Component) {
  PARTS(LogNum, AnnouncePrefab, AnnounceParent);
  HANDLERS(OnClickClose, Hide);
}

void ServerAnnounceLog::Init() { NOT_BUILT(); }

void ServerAnnounceLog::InitWithData(const std::shared_ptr<AnnounceData>& /*data*/) { NOT_BUILT(); }

// The string is taken by value because a routine can outlive the call that started it, and a
// reference to the caller's string could then dangle.
Routine ServerAnnounceLog::AsyncLoadAnnounce(std::string /*url*/) { NOT_BUILT(); }

void ServerAnnounceLog::DisplayAnnounce() { NOT_BUILT(); }

void ServerAnnounceLog::ClearAnnounces() { NOT_BUILT(); }

void ServerAnnounceLog::OnClickClose() { NOT_BUILT(); }

void ServerAnnounceLog::Hide() { NOT_BUILT(); }

void ServerAnnounceLog::Open() { NOT_BUILT(); }

void ServerAnnounceLog::Close() { NOT_BUILT(); }

void ServerAnnounceLog::onDestroy() { NOT_BUILT(); }

// isnew_i belongs to a single notice, whereas AgreementData::isNew stands for the agreement data
// as a whole.
DESCRIBE(ServerAnnounceLog::NoticeData) {
  FIELDS(id_i, title_s, text_s, date_s, site_id_i, isnew_i);
}

// AnnounceData is an alias here, so this describes ServerAnnounceLog_AnnounceData.
DESCRIBE(ServerAnnounceLog::AnnounceData) { FIELDS(notices); }
