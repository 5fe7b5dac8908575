using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/advanced/get-migration-number")]
public partial class AdvancedGetMigrationNumberApi : ProtoGenApi<AdvancedGetMigrationNumberApiResponse>;
