/** How the design tables write what is more than a plain number: readers turn these texts into what they stand for. */

/** A key of the text table `Language`. */
export type TextKey = string;

/** A number written as text and read with `ToFloat`: '20%' is 0.2, '1.5' is 1.5, '' is 0. */
export type NumberText = string;

/** A number for the rules and a word for the description at once: a number text, or a text key (which counts as 0). */
export type ParameterText = string;

/** The name of a picture, a prefab or a sound without its folder; '' for none. */
export type ResourceName = string;
