/*
 * Takes the first of the locales that SDL lists as preferred and joins its language and country,
 * with en where there is no list.
 */
using System.Runtime.InteropServices;
using SDL;

namespace Engine.Desktop;

/// <summary>The language that the player's machine speaks.</summary>
internal static unsafe class MachineLanguage
{
    /// <summary>Its code: en, ko, pt-BR.</summary>
    public static string Code
    {
        get
        {
            int count;
            var wished = SDL3.SDL_GetPreferredLocales(&count);
            if (wished is null || count == 0) return "en";
            var language = Marshal.PtrToStringUTF8((nint)wished[0]->language) ?? "en";
            var country = Marshal.PtrToStringUTF8((nint)wished[0]->country);
            // Both strings are managed copies by now, so the list they came from can go.
            SDL3.SDL_free(wished);
            return string.IsNullOrEmpty(country) ? language : $"{language}-{country}";
        }
    }
}
