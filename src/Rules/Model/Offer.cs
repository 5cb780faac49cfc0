namespace Drumroad.Rules.Model;

/// <summary>A question with a price: the key of its text and what stands in it, and what happens when the player says yes.</summary>
/// <param name="Money">The currency, a <see cref="defMoneyType"/>.</param>
/// <param name="Price">0 when the question is all there is to it.</param>
public sealed record Offer(string Key, object[] Values, int Money, int Price, Action Accept);
