/*
 * Splits items into two grades, which ItemRules takes from the id's last digit: 2, 5 and 8 give
 * High, the rest Normal.
 */
namespace Yarv;

public enum QualityGrade
{
    Normal = 1,
    High = 2,
}
