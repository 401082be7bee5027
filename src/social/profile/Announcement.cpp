/*
 * Lists the fields of a news item and the members of its kind.
 */
#include "social/profile/Announcement.h"

DESCRIBE(Announcement) { FIELDS(ID, Type_, Title, Message, TimeStamp, DisplayWeight); }

DESCRIBE_ENUM(Announcement::announceType) { MEMBERS(Normal, Shop); }
