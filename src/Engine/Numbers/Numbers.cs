namespace Engine;

public static class Numbers
{
    /// <summary>"+3", "-3", and nothing for 0.</summary>
    public static string Signed(int value) => value == 0 ? "" : value.ToString("+0;-0");
}
