/*
 * Declares the announcement window, the type of one notice and the base of the data it shows.
 */
#pragma once

#include "engine/object/Component.h"

/* Declared ahead so that the alias inside the class can name it before its definition. */
struct ServerAnnounceLog_AnnounceData;

class ServerAnnounceLog : public Component {
 public:
  using AnnounceData = ServerAnnounceLog_AnnounceData;
  struct NoticeData {
    DESCRIBED(NoticeData)
  };
  DESCRIBED(ServerAnnounceLog)
};

struct ServerAnnounceLog_AnnounceData {
  /* Virtual, so that a derived AgreementData is destroyed in full through a pointer to this base. */
  virtual ~ServerAnnounceLog_AnnounceData() = default;
  DESCRIBED(ServerAnnounceLog_AnnounceData)
};
