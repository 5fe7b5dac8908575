namespace Yarv;

/// <summary>The component of a logo that shows a rank.</summary>
public interface IRankLogo
{
    void Setup(int rank);
}
