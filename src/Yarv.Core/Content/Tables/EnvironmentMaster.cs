using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>The look and sound of the fields, for each kind of place by weather and time of day.</summary>
public sealed class EnvironmentMaster() : GroupedMasterData<MasterEnvironment>("Environment", row => row.Id, row => row.EnvId)
{
    public MasterEnvironment[] FindAll(int environmentId) => GetList(environmentId);
}
