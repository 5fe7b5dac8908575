using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/achievement/unlocked-list")]
public partial class AchievementUnlockedListApi : ProtoGenApi<AchievementUnlockedListApiResponse>;
