#include "boot/ServerAnnounceLog.h"

DESCRIBE(ServerAnnounceLog, Component) {}

DESCRIBE(ServerAnnounceLog::NoticeData) {}

DESCRIBE(ServerAnnounceLog_AnnounceData) {}
