// Configuration tables: one index of keys, and a download for each. They are packed anew when a
// file of them has changed, so that changes of the sample data reach the next login. The rows in a
// file of the folder published/ go to the game in place of the table of that name, which the server
// still uses.
#include <httplib.h>

#include <filesystem>

#include "backend/BodyCodec.h"
#include "backend/Peers.h"
#include "backend/TableRows.h"
#include "backend/Texts.h"
#include "engine/store/Codecs.h"

namespace {

class Tables {
 public:
  explicit Tables(const Server& server) : server_(server) {}

  std::string index() {
    const std::lock_guard lock(mutex_);
    const auto written = timesOfFiles();
    if (written == packed_) return index_;
    json rows = json::array();
    for (const json& entry : server_.sample("tables/keys.json")) {
      const auto key = entry.is_object() ? entry.begin().key() : entry.get<std::string>();
      const json content = entry.is_object() ? lists(*entry.begin()) : table(key);
      const std::string& body = bodies_[key] = bodies::pack(content.dump());
      rows.push_back({{"key", key},
                      {"url", server_.address("load_config_new.php?key=" + key)},
                      {"md5", codec::md5Text(body)},
                      {"ver", 1}});
    }
    packed_ = written;
    return index_ = bodies::pack(rows.dump());
  }

  std::optional<std::string> body(const std::string& key) {
    const std::lock_guard lock(mutex_);
    const auto found = bodies_.find(key);
    return found == bodies_.end() ? std::nullopt : std::optional(found->second);
  }

 private:
  using Times = std::map<std::string, std::filesystem::file_time_type>;

  Times timesOfFiles() const {
    Times times;
    for (const char* const folder : {"/tables", "/published"}) {
      std::error_code missing;
      for (const auto& file : std::filesystem::directory_iterator(server_.game + folder, missing))
        times[file.path()] = file.last_write_time();
    }
    return times;
  }
  json list(const std::string& name) const {
    try {
      if (json rows = server_.sample("published/" + name + ".json"); !rows.is_null()) return rows;
      if (name == "cnf_client_localization") return textTable(server_);
      return tableRows(server_.sample("tables/" + name + ".json"));
    } catch (const json::exception& wrong) {
      Log::error("tables/{}.json: {}", name, wrong.what());
      return json::array();
    }
  }
  json table(const std::string& key) const {
    const std::vector<std::string> names = text::split(key, '-');
    return names.size() == 1 ? list(key) : lists(names);
  }
  json lists(const std::vector<std::string>& names) const {
    json lists;
    for (const std::string& name : names) lists[name] = list(name);
    return lists;
  }

  const Server& server_;
  std::mutex mutex_;
  std::map<std::string, std::string> bodies_;  // by key, as they are served
  std::string index_;
  Times packed_;  // of the files in them
};

}  // namespace

void serveTables(httplib::Server& web, Server& server) {
  const auto tables = std::make_shared<Tables>(server);
  web.Get("/load_config_new.php",
          [tables](const httplib::Request& request, httplib::Response& reply) {
            const std::string key = request.get_param_value("key");
            const auto body = key == "keys" ? tables->index() : tables->body(key);
            reply.status = body ? 200 : 404;
            reply.set_content(body.value_or(""), "application/octet-stream");
          });
}
