// What games tell about themselves: usage records, and the log of a game that was told to send it.
#include <httplib.h>

#include <filesystem>

#include "backend/Gate.h"
#include "backend/Peers.h"
#include "engine/store/Files.h"

// One line, whatever the text holds.
static void keep(Server& server, const std::string& file, const json& record) {
  constexpr std::uintmax_t most = 64 << 20;
  const std::lock_guard lock(server.mutex);
  const std::string path = server.data + "/" + file;
  if (std::filesystem::exists(path) && std::filesystem::file_size(path) > most) {
    std::filesystem::rename(path, path + ".old");
  }
  Files::append(path, record.dump(-1, ' ', false, json::error_handler_t::replace) + "\n");
}

void serveReceivers(httplib::Server& web, Server& server) {
  web.Get("/statistics", [&server](const httplib::Request& request, httplib::Response&) {
    json record;
    for (const auto& [name, value] : request.params) record[name] = value;
    keep(server, "statistics.log", record);
  });
  web.Put("/log", [&server](const httplib::Request& request, httplib::Response& reply) {
    try {
      const json line = gate::parse(request.body);
      if (line.is_object()) return keep(server, "games.log", line);
    } catch (const std::runtime_error& wrong) {
      Log::warning("a game's log cannot be read: {}", wrong.what());
    }
    reply.status = 400;
  });
}
