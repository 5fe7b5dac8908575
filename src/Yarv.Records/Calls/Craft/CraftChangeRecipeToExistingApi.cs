using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/craft/change-recipe-to-existing")]
public partial class CraftChangeRecipeToExistingApi : ProtoGenApi<CraftChangeRecipeToExistingApiResponse>;
