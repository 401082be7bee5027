#include "social/profile/Announcement.h"

DESCRIBE(Announcement) {}

DESCRIBE_ENUM(Announcement::announceType) { MEMBERS(); }
