namespace Game;

/// <summary>The one tooltip of the game: rows of explanation beside whatever was asked.</summary>
public sealed class DescriptionManager : Component
{
    private DescriptionHandler? targetHandler;

    /// <summary>While true no tooltip opens, as during an aim.</summary>
    public bool HideDesc { get; private set; }

    public void SetHideDescription(bool hide) => HideDesc = hide;

    /// <summary>Opens the tooltip where something stands. The words it uses get rows of their own.</summary>
    public void OpenDescriptionPopup(DescriptionHandler handler, SceneObject trans, List<Description> descList)
    {
        targetHandler = handler;
        throw new NotImplementedException();
    }

    /// <summary>Explains only the words of a text that can be read already.</summary>
    public void OpenAdditionalDescriptionPopup(DescriptionHandler handler, SceneObject trans, string descText, bool showUpgradePreview, bool isRevertMode) => throw new NotImplementedException();

    public void ClosePopup() => Object.Active = false;

    /// <summary>Closes the tooltip when it belongs to this one.</summary>
    public void DestroyCheck(DescriptionHandler? handler)
    {
        if (handler is not null && handler == targetHandler) ClosePopup();
    }

    /// <summary>Marks a word in a text as one that is explained.</summary>
    public static string ImportanceColor(string word, string keywordID) => $"<link=\"{keywordID}\"><color=#FFAE00>{word}</color></link>";

    public static Description GetFixedKeywords(eKeyword keyword) =>
        new(Texts[$"PatternNameDesc/Keyword_{keyword}"], Texts[$"DescKeyword/Keyword_{keyword}"]);

    public Description? BuffDescription(StatusBase buffInstance) => throw new NotImplementedException();
    public Description DebuffDescription(StatusBase debuffInstance) => throw new NotImplementedException();

    /// <summary>Explains a debuff that an enemy intends to give.</summary>
    public Description DebuffDescription(eDebuffType type, int turn) => throw new NotImplementedException();
}
