namespace Yarv.WebAPI.Model;

/// <summary>The pieces that hide what is worn in their place.</summary>
public enum InvisibleFashion
{
    InvisibleFashionSword = 601000001,
    InvisibleFashionGlove = 602000001,
    InvisibleFashionLargeSword = 603000001,
    InvisibleFashionSpear = 604000001,
    InvisibleFashionBow = 605000001,
    InvisibleFashionRod = 606000001,
    InvisibleFashionHead = 620000001,
    InvisibleFashionBody = 625000001,
}
