using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/advanced/get-user-by-migration-number")]
public partial class AdvancedGetUserByMigrationNumberApi : ProtoGenApi<AdvancedGetUserByMigrationNumberApiResponse>;
