using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/advanced/create-migration-number")]
public partial class AdvancedCreateMigrationNumberApi : ProtoGenApi<AdvancedCreateMigrationNumberApiResponse>;
