namespace Yarv.WebAPI.Model;

public static class InvisibleFashionExtensions
{
    /// <summary>The id of the item.</summary>
    public static int ToInt(this InvisibleFashion fashion) => (int)fashion;
}
