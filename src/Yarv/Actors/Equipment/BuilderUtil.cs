using Yarv.WebAPI.Model;

namespace Yarv;

public static class BuilderUtil
{
    /// <summary>Whether both name the same piece; nothing is piece 0.</summary>
    public static bool MasterIsEquals(MasterEquipment? eq1, MasterEquipment? eq2) => (eq1?.Id ?? 0) == (eq2?.Id ?? 0);
}
