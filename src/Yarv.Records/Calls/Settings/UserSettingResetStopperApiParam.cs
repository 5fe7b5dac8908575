using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

[Model]
public partial class UserSettingResetStopperApiParam;
