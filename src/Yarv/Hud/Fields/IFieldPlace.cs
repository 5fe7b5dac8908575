/*
 * Releases a panel place's template without knowing its panel type.
 */
namespace Yarv;

interface IFieldPlace
{
    void ReleaseTemplate();
}
